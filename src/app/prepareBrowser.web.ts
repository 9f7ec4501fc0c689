import { InteractionManager } from 'react-native';
import { followKeyboard } from '@/components/focus/followKeyboard';
import { ignoreClickAfterHold } from '@/components/menus/ignoreClickAfterHold';
import '@/components/platform/steadyFrames';
import { followBrowser } from '@/services/linking/broughtBack';
import { isPatreonRedirect } from '@/services/signIn/patreonReturnAddress';
import { signInReturnAddress } from '@/services/signIn/signInReturnAddress';

/** Patreon's login redirects its popup to this path. The sign-in return page passes the result to the app's window. */
if (isPatreonRedirect(location.pathname)) location.replace(signInReturnAddress() + location.search);

/** Adds `navigator.userActivation` to older browsers. The video player reads it: sound can't start before a click. */
const followFirstClick = () => {
  if (navigator.userActivation) return;
  const userActivation = { hasBeenActive: false };
  Object.defineProperty(navigator, 'userActivation', { value: userActivation });
  const onClick = ({ isTrusted }: MouseEvent) => {
    if (!isTrusted) return;
    userActivation.hasBeenActive = true;
    window.removeEventListener('click', onClick);
  };
  window.addEventListener('click', onClick);
};

/**
 * iPhones and iPads zoom in on a focused field with small text, and stay zoomed in. This limit prevents that. Users can
 * still zoom with their fingers, which they couldn't on Android.
 */
const keepZoomInFields = () => {
  // An iPad may identify as a Mac. On real Macs the limit has no effect.
  if (!/iPhone|iPad|Macintosh/.test(navigator.userAgent)) return;
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  if (viewport) viewport.content += ', maximum-scale=1';
};

/**
 * Reanimated leaves a finished `entering` animation on its element. It would run again whenever a page that was covered
 * comes back. Animations from styles stay: Reanimated sets their names again whenever it renders, and that would restart
 * them.
 */
const endEntrances = () =>
  document.addEventListener('animationend', ({ target, animationName }) => {
    const isFromStyle = animationName.startsWith('REA-CSS-');
    if (target instanceof HTMLElement && !isFromStyle) target.style.animationName = '';
  });

/**
 * Browsers report a size of 0 for everything on a covered page. On phones, such a page keeps its layout, and so it does
 * here: otherwise buttons and pictures would be missing for a moment when the page comes back.
 */
const ignoreCoveredPages = () => {
  window.ResizeObserver = class extends ResizeObserver {
    constructor(report: ResizeObserverCallback) {
      super((entries, observer) =>
        report(
          entries.filter(({ target }) => target.getClientRects().length),
          observer,
        ),
      );
    }
  };
};

/** The longest that deferred list rendering may block the page at a time, in milliseconds. */
const LIST_WORK = 16;

export const prepareBrowser = () => {
  followBrowser();
  followFirstClick();
  followKeyboard();
  ignoreClickAfterHold();
  keepZoomInFields();
  endEntrances();
  ignoreCoveredPages();
  // Without a deadline, lists render more rows only when the browser is idle, which it may never be during animations.
  InteractionManager.setDeadline(LIST_WORK);
  if (navigator.userAgent.includes('Windows')) document.documentElement.classList?.add('windows');
};
