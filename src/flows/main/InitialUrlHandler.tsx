import { useLinkTo } from '@react-navigation/native';
import { useEffect } from 'react';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { getInitialUrl, updateInitialUrl } from '@/services/linking/initialUrlState';
import { pathOfUrl } from '@/services/linking/pathOfUrl';
import { withoutSignInSecrets } from '@/services/linking/withoutSignInSecrets';

const debug = makeDebug('initial-url', isDebugEnabled('linking'));

/** Opens the link that came in before the user had signed in. */
export const InitialUrlHandler = () => {
  const linkTo = useLinkTo();
  useEffect(() => {
    const url = getInitialUrl();
    debug('initial url: %s', url ? withoutSignInSecrets(url) : '<none>');
    if (!url) return;
    const timer = setTimeout(() => {
      const path = pathOfUrl(url);
      try {
        linkTo(path);
        updateInitialUrl(null);
        debug('navigated to initial path: %s', withoutSignInSecrets(path));
      } catch (failure) {
        debug.error('error navigate to initial path %s: %s', withoutSignInSecrets(path), failure);
      }
    }, 1000);
    return () => clearTimeout(timer);
  }, [linkTo]);
  return null;
};
