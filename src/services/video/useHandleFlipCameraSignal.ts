import { useEffect } from 'react';
import type { Observable } from 'rxjs';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import type { VideoEngine } from './videoEngine';

export const useHandleFlipCameraSignal = (engine: VideoEngine | undefined, flip$: Observable<unknown>) => {
  useEffect(() => {
    if (!engine) return;
    const flipping = flip$.subscribe(() => engine.switchCamera().catch(onErrorAlert));
    return () => flipping.unsubscribe();
  }, [engine, flip$]);
};
