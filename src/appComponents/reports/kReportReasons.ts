/** What can be wrong with somebody's content, in the order offered. */
export const kReportReasons = [
  { label: 'Inappropriate', value: 'inappropriate' },
  { label: 'Aggressive', value: 'aggressive' },
  { label: 'Spam', value: 'spam' },
] as const;

export type ReportReason = (typeof kReportReasons)[number]['value'];
