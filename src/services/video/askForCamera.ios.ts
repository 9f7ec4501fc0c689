import { Camera } from 'expo-camera';

/** Asks for both permissions; resolves to whether both are granted. Otherwise picture or sound would be missing. */
export const askForCamera = async () => {
  const camera = await Camera.requestCameraPermissionsAsync();
  const microphone = await Camera.requestMicrophonePermissionsAsync();
  return camera.granted && microphone.granted;
};
