import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { FilmProps, FilmSize } from '@/components/playback/FilmProps';
import { useAnyVideoClipsContext } from '@/flows/videos/player/useAnyVideoClipsContext';
import { adaptiveResizeMode } from './adaptiveResizeMode';

/** How a video or its picture fills the player. `before` is used until the size is known. */
export const useAnyVideoAdaptiveResizeMode = (size: FilmSize | undefined, before?: FilmProps['fit']) => {
  const { pageSize } = useAnyVideoClipsContext();
  const isMobile = useIsMobileLayout();
  if (size?.width && size.height) return adaptiveResizeMode(size, pageSize);
  return before ?? (isMobile ? 'cover' : 'contain');
};
