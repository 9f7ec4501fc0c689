import { Linking } from 'react-native';

/** Opens the phone's app for text messages or mail, with the content from the URL. */
export const openComposer = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};
