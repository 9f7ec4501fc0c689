import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { type PickedAsset, toPickedAsset } from './usePickAsset';
import { useUploadOf } from './useUploadOf';

const takePhoto = async (): Promise<PickedAsset> => {
  const { status } = await requestCameraPermissionsAsync();
  return status === 'denied' ? { cancelled: true } : toPickedAsset(await launchCameraAsync());
};

export const useTakeANewImage = () => useUploadOf('photo', takePhoto);
