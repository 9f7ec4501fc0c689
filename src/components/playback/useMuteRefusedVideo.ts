import { useAudioController } from './useAudioController';

/**
 * Returns a callback for a video that the browser refuses to start with sound. It mutes the nearest `AudioController`.
 * The user hasn't chosen that, so an outer player still gets its sound back afterwards.
 */
export const useMuteRefusedVideo = () => {
  const controls = useAudioController();
  return () => {
    if (!controls) return;
    controls.isRefused = true;
    controls.muted$.next(true);
    controls.isRefused = false;
  };
};
