import type { WordOf } from './WordOf';

export const MailState = {
  Pending: 'PENDING',
  Processing: 'PROCESSING',
  Success: 'SUCCESS',
  Error: 'ERROR',
} as const;
export type MailState = WordOf<typeof MailState>;
export { MailState as MailDeliveryItemStateEnum, MailState as SearchApiControllerSearchMailsStateEnum };

export const MailFilter = {
  ExternalId: 'externalId',
  To: 'to',
  TemplateName: 'templateName',
  Any: 'any',
} as const;
export type MailFilter = WordOf<typeof MailFilter>;
export { MailFilter as SearchApiControllerSearchMailsFilterByEnum };
