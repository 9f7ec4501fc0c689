import { Portal } from '@gorhom/portal';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import type { OnCaptured } from '@/flows/camera/useReturnCapture';
import { flipCamera } from '@/services/video/flipCamera';
import { LocalCanvas } from '@/services/video/LocalCanvas';
import { CaptureButton } from './CaptureButton';
import { captureView } from './captureView';
import { SwitchCameraButton } from './SwitchCameraButton';
import { SHUTTER_SLOT, SWITCH_SLOT } from './slots';

const QUALITY = 0.8;

/** For a host on air, whose camera is in use: takes the photo from the broadcast's own video. */
export const AgoraCameraView = ({ onComplete }: { onComplete: OnCaptured }) => {
  const picture = useRef<View>(null);
  const { onPromise: takePhoto } = useOnPromise(async () => {
    const uri = picture.current && (await captureView(picture.current, QUALITY));
    if (!uri) throw new Error('Unable to take a photo');
    onComplete(uri, { type: 'photo', uri, width: 0, height: 0 });
  });
  return (
    <>
      <View ref={picture} collapsable={false} style={StyleSheet.absoluteFill}>
        <LocalCanvas disableMirror style={StyleSheet.absoluteFill} />
      </View>
      <Portal hostName={SHUTTER_SLOT}>
        <CaptureButton type="photo" onPress={takePhoto} />
      </Portal>
      <Portal hostName={SWITCH_SLOT}>
        <SwitchCameraButton onPress={() => flipCamera.next()} />
      </Portal>
    </>
  );
};
