import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import { type PickedAsset, toPickedAsset } from './usePickAsset';
import { useUploadOf } from './useUploadOf';

/** At full quality an iPhone returns files of about 10 MB. */
const quality = Platform.OS === 'ios' ? 0.8 : undefined;

const takePhoto = async (): Promise<PickedAsset> => {
  const { status } = await requestCameraPermissionsAsync();
  return status === 'denied' ? { cancelled: true } : toPickedAsset(await launchCameraAsync({ quality }));
};

export const useTakeANewImage = () => useUploadOf('photo', takePhoto);
