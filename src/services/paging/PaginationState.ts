/** What a list that grows needs to know of its source. */
export interface PaginationState<Item> {
  /** In display order. */
  data: Item[];
  isInitializing: boolean;
  isLoadingMore: boolean;
  /** The first page is on its way again, while the old items may stay. */
  isRefreshing: boolean;
  hasMore: boolean;
  /** The last page could not be loaded, be it the first one. Gone as soon as the next attempt runs. */
  error?: unknown;
  /** Never fails: `error` tells. */
  loadMore: () => Promise<void>;
  /** Begins anew, as if the list had just been opened. Never fails either. */
  reset: () => Promise<void>;
  refresh: () => Promise<void>;
  /**
   * Loads the first page again, unseen, and merges it: new items come on top, changed ones change, and those
   * that are gone go. Further pages stay; every few minutes they are loaded again as well. A failure changes nothing.
   */
  catchUp: () => Promise<void>;
}

export interface AsyncPaginationState<Item> extends PaginationState<Item> {
  /** Until the first load has ended, well or not. */
  isFirstLoad: boolean;
}
