import { InteractionManager } from 'react-native';
import { followKeyboard } from '@/components/focus/followKeyboard';
import { ignoreClickAfterHold } from '@/components/menus/ignoreClickAfterHold';
import type { RouteName } from '@/components/navigation/routes';
import '@/components/platform/steadyFrames';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { followBrowser } from '@/services/linking/broughtBack';
import { linkingConfig } from '@/services/linking/linkingConfig';
import { isPatreonAnswer } from '@/services/signIn/patreonReturnAddress';
import { signInReturnAddress } from '@/services/signIn/signInReturnAddress';
import { resolveStateFromPath } from './linking/resolveStateFromPath';
import { pages } from './routes/pages';

/** Patreon's login ends here, in a window of its own: the app that waits behind it gets the answer. */
if (isPatreonAnswer(location.pathname)) location.replace(signInReturnAddress() + location.search);

/** Older browsers don't tell whether the visitor has touched the page yet, which sound has to wait for. */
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

/** iPhones and iPads zoom into a field with small letters, and stay there. This limit stops no fingers, unlike on Android. */
const keepZoomInFields = () => {
  // An iPad may call itself a Mac, where this changes nothing.
  if (!/iPhone|iPad|Macintosh/.test(navigator.userAgent)) return;
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  if (viewport) viewport.content += ', maximum-scale=1';
};

/** The page that the address names loads while the app starts, not after it. */
const loadLinkedPage = async () => {
  const name = resolveStateFromPath(location.pathname, linkingConfig)?.routes.at(-1)?.name;
  await pages[name as RouteName]?.();
};

/** Between two pieces of what lists leave for later, in milliseconds. */
const LIST_WORK = 16;

export const prepareBrowser = () => {
  followBrowser();
  followFirstClick();
  followKeyboard();
  ignoreClickAfterHold();
  keepZoomInFields();
  loadLinkedPage().catch(onErrorIgnore);
  // Lists would wait for an idle moment to grow, and while something moves on the page there may be none.
  InteractionManager.setDeadline(LIST_WORK);
  if (navigator.userAgent.includes('Windows')) document.documentElement.classList?.add('windows');
};
