/** Answers how to say whether an action sheet is open. On phones it hears of the Back button by itself. */
export const useCancelOnBack = () => (_isOpen: boolean) => {};
