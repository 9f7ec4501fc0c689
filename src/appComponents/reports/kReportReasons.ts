/** The reasons for reporting a user's content, in the order in which they are shown. */
export const kReportReasons = [
  { label: 'Inappropriate', value: 'inappropriate' },
  { label: 'Aggressive', value: 'aggressive' },
  { label: 'Spam', value: 'spam' },
] as const;

export type ReportReason = (typeof kReportReasons)[number]['value'];
