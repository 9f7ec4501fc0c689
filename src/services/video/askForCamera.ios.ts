import { Camera } from 'expo-camera';

/** Resolves to whether the user grants both permissions. Without them the video service sends black or no sound. */
export const askForCamera = async () => {
  const camera = await Camera.requestCameraPermissionsAsync();
  const microphone = await Camera.requestMicrophonePermissionsAsync();
  return camera.granted && microphone.granted;
};
