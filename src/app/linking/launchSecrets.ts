import { isWeb } from '@/services/environment';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';

const takeFromAddressBar = () => {
  if (!isWeb) return undefined;
  // `replaceState` would read the name after a double slash as another host, and throw.
  const whole = location.pathname.replace(/^\/+/, '/') + location.search;
  const shown = withoutSignInSecrets(whole);
  if (shown === whole) return undefined;
  history.replaceState(history.state, '', shown);
  return { whole, shown };
};

/** Runs at import, before analytics or crash reports can pick up the page's URL. */
let taken = takeFromAddressBar();

/** Returns the launch URL's path with its sign-in secrets, but only once. Returns other paths unchanged. */
export const withLaunchSecrets = (path: string): string => {
  if (path !== taken?.shown) return path;
  const { whole } = taken;
  taken = undefined;
  return whole;
};
