import type { WordOf } from './WordOf';

export const MessageFilter = {
  All: 'all',
  Sku: 'sku',
  ListingName: 'listingName',
  CustomerName: 'customerName',
  ShowName: 'showName',
} as const;
export type MessageFilter = WordOf<typeof MessageFilter>;
export {
  MessageFilter as SearchApiControllerSearchMessagesFilterByEnum,
  MessageFilter as SearchApiControllerSearchSellerMessagesFilterByEnum,
};

export const ReportFilter = {
  All: 'all',
  None: 'none',
  Unresolved: 'unresolved',
  Resolved: 'resolved',
} as const;
export type ReportFilter = WordOf<typeof ReportFilter>;
export {
  ReportFilter as SearchApiControllerSearchMessagesReportFilterByEnum,
  ReportFilter as SearchApiControllerSearchSellerMessagesReportFilterByEnum,
};

export const VideoMessageType = { Review: 'review', Thankyou: 'thankyou' } as const;
export type VideoMessageType = WordOf<typeof VideoMessageType>;
export { VideoMessageType as SearchApiControllerSearchUserMessagesTypeEnum };
