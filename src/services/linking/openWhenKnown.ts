import { Linking } from 'react-native';

/** Opens an address that is still being asked for, on phones outside the app unless told otherwise. Call it within the press. */
export const openWhenKnown = async (
  address: Promise<string>,
  open: (url: string) => Promise<unknown> = (url) => Linking.openURL(url),
): Promise<void> => {
  await open(await address);
};
