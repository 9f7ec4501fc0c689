/** A browser has no status bar. */
export const useStatusBarStyle = (_style: 'dark' | 'light') => {};
