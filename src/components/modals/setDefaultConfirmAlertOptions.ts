interface ConfirmAlertTexts {
  confirmButtonText: string;
  cancelButtonText: string;
}

export const defaultConfirmAlertOptions: { current: ConfirmAlertTexts } = {
  current: { confirmButtonText: 'Confirm', cancelButtonText: 'Cancel' },
};

/** Sets the default texts for the buttons of `withConfirmationAsync`. */
export const setDefaultConfirmAlertOptions = (texts: ConfirmAlertTexts) => {
  defaultConfirmAlertOptions.current = texts;
};
