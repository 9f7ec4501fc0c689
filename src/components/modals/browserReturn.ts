/**
 * Browsers only (see browserReturn.web.ts): waits until the router has undone the browser's Back. There is nothing to
 * wait for in the phone app.
 */
export const browserReturn = (): Promise<void> | undefined => undefined;
