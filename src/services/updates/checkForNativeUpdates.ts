import { Linking, Platform } from 'react-native';
import { cloud } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { openDialog } from '@/services/errors/openDialog';
import { storeAddresses } from './storeAddresses';
import { isStoreVersionNewer } from './versions';

/** Sends users of an old app version to the store, if the remote configuration demands a newer one. */
export const checkForNativeUpdates = async (nativeVersion: string) => {
  if (!(await cloud.remoteConfig.fetchAndActivate())) return;
  if (!isStoreVersionNewer(nativeVersion, cloud.remoteConfig.getString('force_update_version'))) return;
  const address = Platform.OS === 'ios' ? storeAddresses.ios : storeAddresses.android;
  openDialog('Update available', 'An update is available, please update your app to latest version.', [
    { text: 'Update now', onPress: () => void Linking.openURL(address).catch(onErrorAlert) },
  ]);
};
