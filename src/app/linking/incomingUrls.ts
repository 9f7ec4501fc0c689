import { Linking } from 'react-native';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { isWeb } from '@/services/environment';
import { updateInitialUrl } from '@/services/linking/initialUrlState';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';
import { currentUserId } from '@/services/session/currentUserId';

const debug = makeDebug('navigation:linking', isDebugEnabled('navigation'));

/** On phones the home page opens a link once somebody is signed in. */
const isHeldBack = () => !isWeb && !currentUserId();

export const resolveInitialUrl = async () => {
  const launchUrl = await Linking.getInitialURL();
  updateInitialUrl(launchUrl);
  const url = launchUrl && isHeldBack() ? '/login' : launchUrl;
  debug('resolved initial url: %s', withoutSignInSecrets(url ?? ''));
  return url;
};

export const subscribe = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    debug('url changed: %s', withoutSignInSecrets(url));
    if (isHeldBack()) updateInitialUrl(url);
    else listener(url);
  });
  return () => subscription.remove();
};
