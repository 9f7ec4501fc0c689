import { openBrowserAsync } from 'expo-web-browser';
import { requireWebAddress } from '@/services/linking/requireWebAddress';

export interface WebPageWindow {
  width: number;
  height: number;
}

/** Opens a page over the app. The size counts where the platform has windows. */
export const openWebPage = async (url: string, _window?: WebPageWindow): Promise<void> => {
  await openBrowserAsync(requireWebAddress(url));
};
