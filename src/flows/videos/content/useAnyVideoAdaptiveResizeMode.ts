import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { VideoProps, VideoSize } from '@/components/playback/VideoProps';
import { useAnyVideoClipsContext } from '@/flows/videos/player/useAnyVideoClipsContext';
import { adaptiveResizeMode } from './adaptiveResizeMode';

/** How a video or its picture fills the player. `before` is used until the size is known. */
export const useAnyVideoAdaptiveResizeMode = (size: VideoSize | undefined, before?: VideoProps['fit']) => {
  const { pageSize } = useAnyVideoClipsContext();
  const isMobile = useIsMobileLayout();
  if (size?.width && size.height) return adaptiveResizeMode(size, pageSize);
  return before ?? (isMobile ? 'cover' : 'contain');
};
