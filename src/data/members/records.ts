/** One member as a list of likes, votes or reactions receives it. */
export type ListedMember = {
  /** Without it the member's profile can't be opened. */
  community_member_id?: number | string;
  name: string;
  avatar_url?: string | null;
};
