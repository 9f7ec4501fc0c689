/** Nothing to do: in a browser, the orientation is up to the user. */
export const usePortraitOnPhones = () => {};
