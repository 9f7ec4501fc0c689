/** Returns a setter for whether an action sheet is open. Phones need none: there the sheet handles Back itself. */
export const useCancelOnBack = () => (_isOpen: boolean) => {};
