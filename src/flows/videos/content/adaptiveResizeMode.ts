import type { VideoSize } from '@/components/playback/VideoProps';

/** How much of the page a video has to cover before its edges may be cut off. */
const THRESHOLD = 0.6;

/** A video that nearly fits the page fills it; any other is shown whole. */
export const adaptiveResizeMode = (video: VideoSize, page: VideoSize) => {
  const scales = [page.width / video.width, page.height / video.height];
  // If the whole video is shown, it fills the page's width or height, and this share of the other one.
  const covered = Math.min(...scales) / Math.max(...scales);
  return covered >= THRESHOLD && covered < 1 ? 'cover' : 'contain';
};
