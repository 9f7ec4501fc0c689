import { Camera } from 'expo-camera';

/** Resolves to whether camera and microphone may be used. Without the camera, the microphone isn't asked for. */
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
