/** There is no browser to wait for. */
export const browserReturn = (): Promise<void> | undefined => undefined;
