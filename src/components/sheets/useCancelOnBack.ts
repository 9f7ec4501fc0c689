/**
 * Returns a setter for whether an action sheet is open. The phone app needs none: there the sheet handles Back itself.
 */
export const useCancelOnBack = () => (_isOpen: boolean) => {};
