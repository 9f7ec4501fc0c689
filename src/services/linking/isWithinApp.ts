/**
 * Whether a browser within another app shows this page, as in Instagram. It has a single window: what opens another one
 * leads the page itself away.
 */
export const isWithinApp = () =>
  /; wv\)/.test(navigator.userAgent) ||
  (/iPhone|iPad|Macintosh/.test(navigator.userAgent) &&
    !/Safari|Firefox/.test(navigator.userAgent) &&
    !('standalone' in navigator && navigator.standalone));
