import { PermissionsAndroid } from 'react-native';

const { RECORD_AUDIO, CAMERA } = PermissionsAndroid.PERMISSIONS;

/** Whether both may be used: the video service films black without a word when they may not. */
export const askForCamera = async () => {
  const answers = await PermissionsAndroid.requestMultiple([RECORD_AUDIO, CAMERA]);
  return Object.values(answers).every((answer) => answer === PermissionsAndroid.RESULTS.GRANTED);
};
