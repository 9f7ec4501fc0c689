import { PermissionsAndroid } from 'react-native';

const { RECORD_AUDIO, CAMERA } = PermissionsAndroid.PERMISSIONS;

export const askForCamera = async () => {
  await PermissionsAndroid.requestMultiple([RECORD_AUDIO, CAMERA]);
};
