/** The red of form controls on dark pages. */
export const kErrorRed = 'rgba(252, 52, 77, 1)';
