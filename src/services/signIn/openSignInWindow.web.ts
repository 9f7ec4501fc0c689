import { isInAppBrowser } from '@/services/linking/isInAppBrowser';
import type { openSignInWindow as openOnPhone } from './openSignInWindow';

const SIZE = { width: 480, height: 640 };

const inTheMiddle = () => {
  const left = window.screenX + (window.outerWidth - SIZE.width) / 2;
  const top = window.screenY + (window.outerHeight - SIZE.height) / 2;
  return `popup,width=${SIZE.width},height=${SIZE.height},left=${left},top=${top}`;
};

export const openSignInWindow: typeof openOnPhone = (address) =>
  new Promise((resolve, reject) => {
    // In another app's browser, the provider's page would replace this one, which couldn't get the result.
    if (isInAppBrowser())
      return reject(
        new Error("You can't sign in this way inside another app. Please open this page in your browser."),
      );
    const opened = window.open(address, '_blank', inTheMiddle());
    if (!opened)
      return reject(new Error('Your browser has blocked the sign-in window. Please allow it and try again.'));
    // Facebook's page cuts the link between the windows. `opened` then counts as closed, and the result comes through
    // this channel.
    const channel = new BroadcastChannel(new URL(address, location.href).searchParams.get('state') ?? '');
    channel.onmessage = ({ data }) => end(data);
    const end = (result?: string) => {
      clearInterval(watch);
      channel.close();
      window.removeEventListener('message', onMessage);
      opened.close();
      resolve(result);
    };
    const onMessage = ({ origin, source, data }: MessageEvent) => {
      if (origin === location.origin && source === opened && typeof data?.signInAnswer === 'string')
        end(data.signInAnswer);
    };
    // `closed` is also true for an open window whose link was cut. So also wait until this page has the focus again.
    let looks = 0;
    const watch = setInterval(() => {
      looks = opened.closed && document.hasFocus() ? looks + 1 : 0;
      if (looks > 2) end();
    }, 300);
    window.addEventListener('message', onMessage);
  });
