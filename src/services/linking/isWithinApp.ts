/** Some of them call themselves Safari as well. */
const APPS = /Instagram|FBA[NV]|FB_IAB|Snapchat/;
/** Browsers of their own, though they are made of Android's web view. */
const WEB_VIEW_BROWSERS = /(OPR|PHX)\//;

/**
 * Whether a browser within another app shows this page, as in Instagram. It has a single window: what opens another one
 * leads the page itself away.
 */
export const isWithinApp = () => {
  const { userAgent } = navigator;
  if (APPS.test(userAgent)) return true;
  if (/Android/.test(userAgent)) return /; wv\)/.test(userAgent) && !WEB_VIEW_BROWSERS.test(userAgent);
  // From an iPhone's home screen the page has the same name as within an app.
  const isOnHomeScreen = 'standalone' in navigator && navigator.standalone;
  return /iPhone|iPad|Macintosh/.test(userAgent) && !/Safari|Firefox/.test(userAgent) && !isOnHomeScreen;
};
