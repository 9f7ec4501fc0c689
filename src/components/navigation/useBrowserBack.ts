/** Phones have a button for it, which asks before any page hears of it. */
export const useBrowserBack = () => {};
