/** Why somebody reports a piece, in the order in which they are offered. A report carries the id, not its label. */
export const EXPLORE_REPORT_REASONS = [
  'inappropriate',
  'infringement',
  'spam',
  'misleading',
  'other',
] as const;
export type ExploreReportReason = (typeof EXPLORE_REPORT_REASONS)[number];
