import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { DeviceCameraProps } from './DeviceCameraProps';

export const DeviceCamera = ({ ref, type, position, isActive, onStatusChange }: DeviceCameraProps) => {
  const camera = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    takePhoto: async () => camera.current?.takePictureAsync(),
    // H.264, which every viewer's device plays; iOS would choose HEVC.
    record: async () => (await camera.current?.recordAsync({ codec: 'avc1' }))?.uri,
    stopRecording: () => camera.current?.stopRecording(),
  }));
  // Android knows no `active`: it lets go of the camera when the view is gone.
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
