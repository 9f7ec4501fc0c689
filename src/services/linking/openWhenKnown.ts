import { Linking } from 'react-native';

/**
 * Opens a URL that is still being fetched. The web version ignores `open`. Call this function directly in the press
 * handler.
 */
export const openWhenKnown = async (
  address: Promise<string>,
  open: (url: string) => Promise<unknown> = (url) => Linking.openURL(url),
): Promise<void> => {
  await open(await address);
};
