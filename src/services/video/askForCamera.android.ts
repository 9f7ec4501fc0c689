import { PermissionsAndroid } from 'react-native';

const { RECORD_AUDIO, CAMERA } = PermissionsAndroid.PERMISSIONS;

/** Asks for both permissions; resolves to whether both are granted. Otherwise the service sends black pictures. */
export const askForCamera = async () => {
  const answers = await PermissionsAndroid.requestMultiple([RECORD_AUDIO, CAMERA]);
  return Object.values(answers).every((answer) => answer === PermissionsAndroid.RESULTS.GRANTED);
};
