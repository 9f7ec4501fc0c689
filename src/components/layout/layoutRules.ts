import { Platform, type ScaledSize } from 'react-native';

type Size = Pick<ScaledSize, 'width' | 'height'>;

/** Windows narrower than this have the phone layout, everywhere in the app. */
export const PHONE_LAYOUT_END = 768;
/** Windows wider than this have room for a listing panel beside the show. */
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

/** Whether pages have the phone layout: full pages and bottom sheets instead of floating cards and side panels. */
export const isPhoneLayout = ({ width }: Size) => width < PHONE_LAYOUT_END;

/** Whether the window has room for a panel beside the page. */
export const isWideDesktopLayout = ({ width }: Size) => width > WIDE_DESKTOP_LAYOUT;

/** Whether the device is a phone, in any orientation. A browser window as narrow as a phone counts as one. */
export const isPhone = ({ width, height }: Size) =>
  browser ? isPhoneBrowser || width < TABLET_SIDE : Math.min(width, height) < TABLET_SIDE;

export const isTablet = (window: Size) => (browser ? isTabletBrowser : !isPhone(window));

/** Whether the device is a tablet with the wide layout. A narrow one has the phone layout in portrait. */
export const isTabletLayout = (window: Size) => isTablet(window) && !isPhoneLayout(window);

export const isLandscape = ({ width, height }: Size) => width > height;

/**
 * A phone in landscape, or a window as low. A phone in portrait doesn't count, even if its keyboard leaves little
 * height.
 */
export const isLowWindow = ({ width, height }: Size) => height < 500 && width > 500;

/** The kind of device that the browser runs on, whatever the size of its window. */
export const browserKind = !browser
  ? undefined
  : isPhoneBrowser
    ? 'phone'
    : isTabletBrowser
      ? 'tablet'
      : 'desktop';
