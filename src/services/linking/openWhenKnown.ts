import { Linking } from 'react-native';

/** Opens a URL that is still being fetched; in the phone app with `open`. Call it directly in the press handler. */
export const openWhenKnown = async (
  address: Promise<string>,
  open: (url: string) => Promise<unknown> = (url) => Linking.openURL(url),
): Promise<void> => {
  await open(await address);
};
