import { useEffect } from 'react';
import { clipsChanged$ } from '@/services/videos/clipsChanged$';

export const useRefreshOnClipsChanged = (refresh: () => Promise<void>) =>
  useEffect(() => {
    const listening = clipsChanged$.subscribe(() => void refresh());
    return () => listening.unsubscribe();
  }, [refresh]);
