import type { ReportReason } from './kReportReasons';

/** What can be wrong with what somebody has said, in the order offered. */
export const ReportReasonItems: readonly { value: ReportReason; text: string }[] = [
  { value: 'inappropriate', text: 'Inappropriate' },
  { value: 'spam', text: 'Spam' },
  { value: 'aggressive', text: 'Aggressive Language' },
];
