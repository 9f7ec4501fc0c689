import { Portal } from '@gorhom/portal';
import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { CaptureButton } from '@/flows/camera/components/CaptureButton';
import { SwitchCameraButton } from '@/flows/camera/components/SwitchCameraButton';
import { SHUTTER_SLOT, SWITCH_SLOT } from '@/flows/camera/components/slots';
import type { OnCaptured } from '@/flows/camera/useReturnCapture';
import { isAppInForeground$ } from '@/services/async/isAppInForeground$';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import type { AssetType } from '@/services/uploads/uploadFile';
import { DeviceCamera } from './DeviceCamera';
import type { CameraStatus, DeviceCameraHandle, DeviceCameraProps } from './DeviceCameraProps';
import { NoCamera } from './NoCamera';
import { useVideoRecording } from './useVideoRecording';

export interface CameraViewProps {
  type: AssetType;
  onComplete: OnCaptured;
}

/** The device's own camera. Renders its two buttons, shutter and camera switch, into the page's bottom bar. */
export const CameraView = ({ type, onComplete }: CameraViewProps) => {
  const camera = useRef<DeviceCameraHandle>(null);
  const [position, setPosition] = useState<DeviceCameraProps['position']>('back');
  const [status, setStatus] = useState<CameraStatus>('opening');
  const isAppInForeground = useLocalObservable(() => isAppInForeground$, [], true);
  const isFocused = useIsFocused();
  const { recording, recordingProcess, toggleRecording } = useVideoRecording(camera, (uri) =>
    onComplete(uri, { type: 'video', uri }),
  );
  const { onPromise: takePhoto, loading: isTakingPhoto } = useOnPromise(async () => {
    const photo = await camera.current?.takePhoto();
    if (!photo) throw new Error('Unable to take a photo');
    const { uri, width, height } = photo;
    onComplete(uri, { type: 'photo', uri, width, height });
  });
  const isRecording = recording !== undefined;
  const onPhotoPress = () => isTakingPhoto || takePhoto();

  return (
    <>
      <DeviceCamera
        ref={camera}
        type={type}
        position={position}
        isActive={isAppInForeground && isFocused}
        onStatusChange={setStatus}
      />
      {status === 'missing' ? (
        <NoCamera type={type} reason="No camera is available." />
      ) : (
        <>
          <Portal hostName={SHUTTER_SLOT}>
            <CaptureButton
              type={type}
              progress={isRecording ? recordingProcess : undefined}
              disabled={status === 'opening'}
              onPress={type === 'photo' ? onPhotoPress : toggleRecording}
            />
          </Portal>
          <Portal hostName={SWITCH_SLOT}>
            <SwitchCameraButton
              disabled={isRecording}
              onPress={() => setPosition(position === 'back' ? 'front' : 'back')}
            />
          </Portal>
        </>
      )}
    </>
  );
};
