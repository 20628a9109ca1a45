export interface PollOption {
  id: number;
  value: string;
}

export interface PollResult {
  poll_option_id: number;
  /** From 0 to 100. */
  percentage: number;
  responses: number;
}

export interface PollData {
  id: number;
  title: string;
  closes_at?: string | null;
  allow_members_to_view_results: boolean;
  /** Who made the poll. */
  community_member_id: number;
  community_member_response_option_id?: number | null;
  poll_options?: PollOption[];
  /** The server leaves the details out for those who may not see them yet. */
  results?: { total_responses?: number; detailed_results?: PollResult[] };
}
