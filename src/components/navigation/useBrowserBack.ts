/**
 * Only browsers need it: in the phone app, the Back button calls the `useOnBack` handlers before any page is removed.
 */
export const useBrowserBack = () => {};
