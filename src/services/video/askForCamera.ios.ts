import { Camera } from 'expo-camera';

/** Whether both may be used: the video service films black, or without sound, when they may not. */
export const askForCamera = async () => {
  const camera = await Camera.requestCameraPermissionsAsync();
  const microphone = await Camera.requestMicrophonePermissionsAsync();
  return camera.granted && microphone.granted;
};
