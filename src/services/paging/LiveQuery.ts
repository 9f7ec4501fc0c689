import type { ObservableQuery, ObservableQueryResult } from '@/services/cloud';

/** A query of documents with its order. Each value contains the items to show and the documents they come from. */
export type LiveQuery<Item> = ObservableQuery<ObservableQueryResult<Item[], unknown>>;
