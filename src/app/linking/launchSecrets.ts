import { isWeb } from '@/services/environment';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';

const takeFromAddressBar = () => {
  if (!isWeb) return undefined;
  const whole = location.pathname + location.search;
  const shown = withoutSignInSecrets(whole);
  if (shown === whole) return undefined;
  history.replaceState(history.state, '', shown);
  return { whole, shown };
};

/** Done while the app loads, before anything could report the page's address. */
let taken = takeFromAddressBar();

/** Gives the launch address its sign-in secrets back, once. */
export const withLaunchSecrets = (path: string): string => {
  if (path !== taken?.shown) return path;
  const { whole } = taken;
  taken = undefined;
  return whole;
};
