/** The reasons as the report sheets show them, and the server's word for each. */
export const REPORT_REASON_TYPES = {
  Harassment: 'harassment',
  Spam: 'spam',
  'Incorrect space/post': 'incorrect_location',
  'Against community guidelines': 'against_guidelines',
  Other: 'other',
} as const;

export type ReportReason = keyof typeof REPORT_REASON_TYPES;

/** One report on a post or a comment. */
export type FlaggedContent = {
  id: number;
  reported_at: string;
  /** One of the types above, or "automatically_flagged_for_approval". */
  reported_reason_type: string;
  reported_reason_body?: string | null;
  reporter?: {
    id?: number;
    name?: string;
    avatar_url?: string | null;
    community_member_id?: number;
  } | null;
};
