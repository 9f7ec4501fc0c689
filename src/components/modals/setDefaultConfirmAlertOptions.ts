interface ConfirmAlertTexts {
  confirmButtonText: string;
  cancelButtonText: string;
}

export const defaultConfirmAlertOptions: { current: ConfirmAlertTexts } = {
  current: { confirmButtonText: 'Confirm', cancelButtonText: 'Cancel' },
};

/** What the buttons of `withConfirmationAsync` say where the caller names none. */
export const setDefaultConfirmAlertOptions = (texts: ConfirmAlertTexts) => {
  defaultConfirmAlertOptions.current = texts;
};
