import { Camera } from 'expo-camera';

/** Whether camera and microphone may be used. Who refuses the camera is not asked for the microphone. */
export const askPermission = async () => {
  const known = await Promise.all([
    Camera.getCameraPermissionsAsync(),
    Camera.getMicrophonePermissionsAsync(),
  ]);
  if (known.every(({ granted }) => granted)) return true;
  return (
    (await Camera.requestCameraPermissionsAsync()).granted &&
    (await Camera.requestMicrophonePermissionsAsync()).granted
  );
};
