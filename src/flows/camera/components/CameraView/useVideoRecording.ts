import { type RefObject, useEffect, useState } from 'react';
import { Easing, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import type { DeviceCameraHandle } from './DeviceCameraProps';
import { formatDuration } from './formatDuration';

const SECOND = 1000;
/** Not a limit: the recording goes on when the progress ring is full. */
const SECONDS_OF_FULL_RING = 20;

/** Starts and stops a recording, and shows its duration in the page's title. `recording` is its start time. */
export const useVideoRecording = (
  camera: RefObject<DeviceCameraHandle | null>,
  onRecorded: (uri: string) => void,
) => {
  const navigation = useAppModalNavigation();
  const [recording, setRecording] = useState<number>();
  const duration = useSharedValue(0);
  const recordingProcess = useDerivedValue(() => duration.get() / SECONDS_OF_FULL_RING);

  useEffect(() => {
    if (recording === undefined) return;
    const tick = () => {
      // Rounded, because a timer can fire a little early.
      const elapsed = Math.round((Date.now() - recording) / SECOND);
      duration.set(withTiming(elapsed + 1, { duration: SECOND, easing: Easing.linear }));
      navigation.setOptions({ title: `Recording...\n${formatDuration(elapsed)}` });
    };
    tick();
    const timer = setInterval(tick, SECOND);
    const stopWatching = navigation.addListener('blur', () => camera.current?.stopRecording());
    return () => {
      clearInterval(timer);
      stopWatching();
      duration.set(0);
      navigation.setOptions({ title: 'Record' });
    };
  }, [recording, duration, navigation, camera]);

  const record = async () => {
    setRecording(Date.now());
    try {
      const uri = await camera.current?.record();
      if (uri) onRecorded(uri);
    } catch (failure) {
      if (navigation.isFocused()) onErrorAlert(failure);
    } finally {
      setRecording(undefined);
    }
  };
  const toggleRecording = usePersistFn(() =>
    recording === undefined ? record() : camera.current?.stopRecording(),
  );
  return { recording, recordingProcess, toggleRecording };
};
