import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { DeviceCameraProps } from './DeviceCameraProps';

/** Keeps files small: at full quality, a phone's photo has some 10 MB. */
const PHOTO_QUALITY = 0.8;

export const DeviceCamera = ({ ref, type, position, isActive, onStatusChange }: DeviceCameraProps) => {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => camera.current?.takePictureAsync({ quality: PHOTO_QUALITY }),
    // H.264, which every viewer's device plays; iOS would choose HEVC.
    record: async () => (await camera.current?.recordAsync({ codec: 'avc1' }))?.uri,
    stopRecording: () => camera.current?.stopRecording(),
  }));
  // Android ignores `active`: it releases the camera only when the view unmounts.
  if (!isActive && Platform.OS === 'android') return null;
  return (
    <CameraView
      ref={camera}
      mode={type === 'photo' ? 'picture' : 'video'}
      facing={position}
      active={isActive}
      onCameraReady={() => onStatusChange('ready')}
      onMountError={() => onStatusChange('missing')}
      style={StyleSheet.absoluteFill}
    />
  );
};
