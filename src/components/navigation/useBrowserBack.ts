/** Only browsers need it: a phone's Back button calls the `useOnBack` handlers before any page is removed. */
export const useBrowserBack = () => {};
