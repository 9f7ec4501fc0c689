import '@/components/platform/steadyFrames';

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

export const prepareBrowser = () => {
  followFirstClick();
  if (navigator.userAgent.includes('Windows')) document.documentElement.classList?.add('windows');
};
