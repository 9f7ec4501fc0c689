import { Linking } from 'react-native';
import { requireWebAddress } from '@/services/linking/requireWebAddress';

/**
 * Opens a web page in the system's browser. Throws for any other kind of URL, which could run a script in the app's
 * page.
 */
export const openInBrowser = async (url: string) => {
  await Linking.openURL(requireWebAddress(url));
};
