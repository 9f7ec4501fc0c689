import { useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { captureException } from '@/services/errors/captureException';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { askForCamera } from './askForCamera';
import { broadcastingEngine$ } from './broadcastingEngine$';
import { isAskingForCamera$ } from './isAskingForCamera$';
import type { VideoEngine } from './videoEngine';

const encoder = {
  dimensions: { width: 720, height: 1280 },
  frameRate: 24,
  orientationMode: 'FixedPortrait',
} as const;

/** Resolves once the last engine has closed the camera, so that the next one can open it. */
let lastStop: Promise<void> | undefined;

/** Sends this device's camera and microphone for as long as there is an engine. */
export const useRenderCamaraInRtcLocalView = (
  engine: VideoEngine | undefined,
  muted: boolean,
  onNoCamera?: () => void,
) => {
  const notifyNoCamera = usePersistFn(() => onNoCamera?.());
  const latestMuted = useAutoUpdatingRef(muted);
  useEffect(() => {
    if (!engine) return;
    let isOver = false;
    let isAllowed = true;
    const steps = [
      // Wait until the last engine has closed the camera: otherwise this one would go off the air again.
      () => lastStop,
      async () => {
        isAskingForCamera$.next(true);
        isAllowed = await askForCamera().finally(() => isAskingForCamera$.next(false));
      },
      () => engine.setClientRole('Broadcaster'),
      () => engine.setVideoEncoderConfiguration(encoder),
      () => engine.startPreview(),
      () => engine.muteLocalAudioStream(latestMuted.current),
    ];
    const start = async () => {
      for (const step of steps) {
        // The host may be gone before the camera has opened.
        if (isOver) break;
        await step();
      }
      // Thrown last, as a guest who refuses only the camera can still talk. Also thrown if the show was paused
      // meanwhile: `onNoCamera` then takes the host off air. Otherwise the host would be asked again when the show
      // continues.
      if (!isAllowed) throw new Error('The camera or the microphone may not be used.');
    };
    const stop = async () => {
      await engine.stopPreview();
      await engine.setClientRole('Audience');
    };
    start().catch((failure: unknown) => {
      captureException(failure);
      // In browsers, errors of the camera are of this type. The video service has its own.
      if (!isAllowed || (!isOver && (!isWeb || failure instanceof DOMException))) notifyNoCamera();
    });
    const watchingCamera = engine.addListener('CameraLost', notifyNoCamera);
    broadcastingEngine$.next(engine);
    return () => {
      isOver = true;
      watchingCamera.remove();
      broadcastingEngine$.next(undefined);
      lastStop = stop().catch(onErrorIgnore);
    };
  }, [engine, latestMuted, notifyNoCamera]);
};
