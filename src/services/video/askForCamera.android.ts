import { PermissionsAndroid } from 'react-native';

const { RECORD_AUDIO, CAMERA } = PermissionsAndroid.PERMISSIONS;

/**
 * Resolves to whether the user grants both permissions. Without them, the video service sends a black picture and
 * reports no error.
 */
export const askForCamera = async () => {
  const answers = await PermissionsAndroid.requestMultiple([RECORD_AUDIO, CAMERA]);
  return Object.values(answers).every((answer) => answer === PermissionsAndroid.RESULTS.GRANTED);
};
