/** Only a browser has a page title. */
export const BindShowToDocumentTitle = () => null;
