/** A browser scrolls to the focused text field by itself. */
export const useKeyboardManagerMonitor = () => {};
