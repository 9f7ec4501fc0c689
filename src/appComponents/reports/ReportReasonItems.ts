import type { ReportReason } from './kReportReasons';

/** The reasons for reporting a message or comment, in the order in which they are shown. */
export const ReportReasonItems: readonly { value: ReportReason; text: string }[] = [
  { value: 'inappropriate', text: 'Inappropriate' },
  { value: 'spam', text: 'Spam' },
  { value: 'aggressive', text: 'Aggressive Language' },
];
