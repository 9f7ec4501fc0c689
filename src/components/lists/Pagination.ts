/** What a paged list needs to know of its source. */
export interface Pagination<Item> {
  isInitializing: boolean;
  data: readonly Item[];
  /** Ends without an error when a page fails; `error` then tells. */
  loadMore: () => Promise<unknown>;
  hasMore: boolean;
  isLoadingMore: boolean;
  error?: unknown;
}
