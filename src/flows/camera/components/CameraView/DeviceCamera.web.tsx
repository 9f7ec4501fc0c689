import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { stillOf } from '@/flows/camera/components/stillOf';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { Picture } from '@/services/video/browser/Picture';
import { openStream, recordStream, release } from './browserCamera';
import type { DeviceCameraProps } from './DeviceCameraProps';

const PHOTO_QUALITY = 0.92;

export const DeviceCamera = ({ ref, type, position, isActive, onStatusChange }: DeviceCameraProps) => {
  const frame = useRef<HTMLDivElement>(null);
  const recording = useRef<ReturnType<typeof recordStream>>(undefined);
  const [stream, setStream] = useState<MediaStream>();
  const report = usePersistFn(onStatusChange);

  useEffect(() => {
    if (!isActive) return;
    let isOver = false;
    const opening = openStream(position, type === 'video').then(
      (opened) => {
        if (!isOver) setStream(opened);
        return opened;
      },
      (failure: Error) => {
        if (isOver) return;
        report('missing');
        if (failure.name !== 'NotFoundError') onErrorAlert(failure);
      },
    );
    return () => {
      isOver = true;
      recording.current?.stop();
      report('opening');
      setStream(undefined);
      void opening.then((opened) => opened && release(opened));
    };
  }, [isActive, position, type, report]);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => (frame.current ? stillOf(frame.current, PHOTO_QUALITY) : undefined),
    record: async () => {
      recording.current = stream && recordStream(stream);
      return recording.current?.file;
    },
    stopRecording: () => recording.current?.stop(),
  }));

  return (
    <div ref={frame} onLoadedDataCapture={() => report('ready')}>
      {stream && <Picture stream={stream} mirrored={position === 'front'} style={StyleSheet.absoluteFill} />}
    </div>
  );
};
