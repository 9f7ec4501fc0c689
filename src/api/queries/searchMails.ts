export { SortOrder as SearchApiControllerSearchMailsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchMailsFilterByEnum = {
  ExternalId: 'externalId',
  To: 'to',
  TemplateName: 'templateName',
  Any: 'any',
} as const;
export type SearchApiControllerSearchMailsFilterByEnum =
  (typeof SearchApiControllerSearchMailsFilterByEnum)[keyof typeof SearchApiControllerSearchMailsFilterByEnum];

export const SearchApiControllerSearchMailsSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
} as const;
export type SearchApiControllerSearchMailsSortByEnum =
  (typeof SearchApiControllerSearchMailsSortByEnum)[keyof typeof SearchApiControllerSearchMailsSortByEnum];

export const SearchApiControllerSearchMailsStateEnum = {
  Pending: 'PENDING',
  Processing: 'PROCESSING',
  Success: 'SUCCESS',
  Error: 'ERROR',
} as const;
export type SearchApiControllerSearchMailsStateEnum =
  (typeof SearchApiControllerSearchMailsStateEnum)[keyof typeof SearchApiControllerSearchMailsStateEnum];
