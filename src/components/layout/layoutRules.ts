import { Platform, type ScaledSize } from 'react-native';

type Size = Pick<ScaledSize, 'width' | 'height'>;

/** Where the phone layout ends, for every layout test of the app. */
export const PHONE_LAYOUT_END = 768;
/** From here on a window has room for a listing panel beside the show. */
const WIDE_DESKTOP_LAYOUT = 1260;
/** The shorter side of the smallest tablet. */
const TABLET_SIDE = 600;

const browser = Platform.OS === 'web' && typeof navigator === 'object' ? navigator : undefined;
// A tablet's browser may call itself a Mac; no Mac has a touch screen.
const isTabletBrowser =
  !!browser &&
  (/iPad|Android(?!.*Mobile)/.test(browser.userAgent) ||
    (/Macintosh/.test(browser.userAgent) && browser.maxTouchPoints > 1));
const isPhoneBrowser = !!browser && !isTabletBrowser && /Mobi/.test(browser.userAgent);

/** How a page is laid out: full pages and bottom sheets when true, floating cards and side panels when not. */
export const isPhoneLayout = ({ width }: Size) => width < PHONE_LAYOUT_END;

/** A window with room to spare beside the page. */
export const isWideDesktopLayout = ({ width }: Size) => width > WIDE_DESKTOP_LAYOUT;

/** What the page is held in, however it is turned. A browser window as narrow as a phone counts as one. */
export const isPhone = ({ width, height }: Size) =>
  browser ? isPhoneBrowser || width < TABLET_SIDE : Math.min(width, height) < TABLET_SIDE;

export const isTablet = (window: Size) => (browser ? isTabletBrowser : !isPhone(window));

/** A tablet that has the wide layout: held upright, a narrow one shows what a phone shows. */
export const isTabletLayout = (window: Size) => isTablet(window) && !isPhoneLayout(window);

export const isLandscape = ({ width, height }: Size) => width > height;

/** A phone on its side, or a window as low. An upright phone stays one above its keyboard. */
export const isLowWindow = ({ width, height }: Size) => height < 500 && width > 500;

/** The browser itself, whatever the size of its window. */
export const browserKind = !browser
  ? undefined
  : isPhoneBrowser
    ? 'phone'
    : isTabletBrowser
      ? 'tablet'
      : 'desktop';
