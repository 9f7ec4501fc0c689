/** Undefined if the text is no URL. Safari has `URL.parse` only since version 18, and `URL.canParse` since 17. */
export const parseUrl = (url: string, base?: string): URL | undefined => {
  try {
    return new URL(url, base);
  } catch {
    return undefined;
  }
};
