import { openBrowserAsync } from 'expo-web-browser';
import { requireWebAddress } from '@/services/linking/requireWebAddress';

export interface WebPageWindow {
  width: number;
  height: number;
}

/** Opens a web page over the app. The size is only used in browsers, for a popup window. */
export const openWebPage = async (url: string, _window?: WebPageWindow): Promise<void> => {
  await openBrowserAsync(requireWebAddress(url));
};
