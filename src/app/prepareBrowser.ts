/** Only browsers need it. */
export const prepareBrowser = () => {};
