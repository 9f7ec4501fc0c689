import { dismissAuthSession, openAuthSessionAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { isSignInRedirect } from './isSignInRedirect';
import { signInReturnAddress } from './signInReturnAddress';

/** Opens a provider's page over the app. Resolves to the URL to which it redirects; undefined if the user closes it. */
export const openSignInWindow = async (address: string): Promise<string | undefined> => {
  let link: string | undefined;
  const links = Linking.addEventListener('url', ({ url }) => {
    if (!isSignInRedirect(url)) return;
    link = url;
    if (Platform.OS === 'ios') dismissAuthSession();
  });
  try {
    const result = await openAuthSessionAsync(address, signInReturnAddress());
    return link ?? (result.type === 'success' ? result.url : undefined);
  } finally {
    links.remove();
  }
};
