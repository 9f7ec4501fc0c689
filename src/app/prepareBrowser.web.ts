import { InteractionManager } from 'react-native';
import '@/components/platform/steadyFrames';
import { isPatreonAnswer } from '@/services/signIn/patreonReturnAddress';
import { signInReturnAddress } from '@/services/signIn/signInReturnAddress';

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

/** Between two pieces of what lists leave for later, in milliseconds. */
const LIST_WORK = 16;

export const prepareBrowser = () => {
  followFirstClick();
  // Lists would wait for an idle moment to grow, and while something moves on the page there may be none.
  InteractionManager.setDeadline(LIST_WORK);
  if (navigator.userAgent.includes('Windows')) document.documentElement.classList?.add('windows');
};
