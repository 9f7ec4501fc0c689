/**
 * Names of apps in the user agents of their built-in browsers. Some of these user agents also contain "Safari", so the
 * last check below would miss them.
 */
const APPS = /Instagram|FBA[NV]|FB_IAB|Snapchat/;
/** Real browsers that are built on Android's web view. */
const WEB_VIEW_BROWSERS = /(OPR|PHX)\//;

/**
 * Whether this page is shown by another app's built-in browser, such as Instagram's. It has a single window, so opening
 * a new one replaces this page.
 */
export const isInAppBrowser = () => {
  const { userAgent } = navigator;
  if (APPS.test(userAgent)) return true;
  if (/Android/.test(userAgent)) return /; wv\)/.test(userAgent) && !WEB_VIEW_BROWSERS.test(userAgent);
  // A page on an iPhone's home screen has the same user agent as one within an app.
  const isOnHomeScreen = 'standalone' in navigator && navigator.standalone;
  return /iPhone|iPad|Macintosh/.test(userAgent) && !/Safari|Firefox/.test(userAgent) && !isOnHomeScreen;
};
