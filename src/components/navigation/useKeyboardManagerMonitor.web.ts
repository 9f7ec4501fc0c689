/** Does nothing: a browser scrolls to the focused text field automatically. */
export const useKeyboardManagerMonitor = () => {};
