/** The state and the operations of a list that loads page by page. */
export interface PaginationState<Item> {
  /** In display order. */
  data: Item[];
  isInitializing: boolean;
  isLoadingMore: boolean;
  /** The first page is being reloaded. The old items may stay meanwhile. */
  isRefreshing: boolean;
  hasMore: boolean;
  /** Set when the latest page, which can be the first one, failed to load. Cleared when the next attempt starts. */
  error?: unknown;
  /** Never rejects: a failure sets `error`. */
  loadMore: () => Promise<void>;
  /** Starts again as if the list had just been opened. Never rejects either. */
  reset: () => Promise<void>;
  refresh: () => Promise<void>;
  /**
   * Reloads the first page in the background and merges it: new items go on top, changed ones are updated, deleted ones
   * are removed. Some lists reload their further pages only every few minutes. Items that fail to reload stay.
   */
  catchUp: () => Promise<void>;
}

export interface AsyncPaginationState<Item> extends PaginationState<Item> {
  /** True until the first load has succeeded or failed. */
  isFirstLoad: boolean;
}
