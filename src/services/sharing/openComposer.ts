import { Linking } from 'react-native';

/** Opens the phone's app for messages or mail, which the address fills in. */
export const openComposer = async (address: string): Promise<void> => {
  await Linking.openURL(address);
};
