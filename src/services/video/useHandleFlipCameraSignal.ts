import { useEffect } from 'react';
import type { Observable } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { VideoEngine } from './videoEngine';

export const useHandleFlipCameraSignal = (engine: VideoEngine | undefined, flip$: Observable<unknown>) => {
  useEffect(() => {
    if (!engine) return;
    const flipping = flip$.subscribe(() => engine.switchCamera().catch(onErrorIgnore));
    return () => flipping.unsubscribe();
  }, [engine, flip$]);
};
