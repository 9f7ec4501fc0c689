/** A browser's window is the visitor's own. */
export const usePortraitOnPhones = () => {};
