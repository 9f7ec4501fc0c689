import { Linking } from 'react-native';
import { requireWebAddress } from '@/services/linking/requireWebAddress';

/** Hands a web page to the system. Any other address is refused: it could run a script in the app's page. */
export const openInBrowser = async (url: string) => {
  await Linking.openURL(requireWebAddress(url));
};
