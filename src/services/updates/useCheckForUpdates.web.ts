/** A browser loads the newest build with the page. */
export const useCheckForUpdates = () => {};
