import type { FilmSize } from '@/components/playback/FilmProps';

/** How much of the page a video has to cover before its edges may be cut off. */
const THRESHOLD = 0.6;

/** A video that nearly fits the page fills it; any other is shown whole. */
export const adaptiveResizeMode = (video: FilmSize, page: FilmSize) => {
  const scale = Math.min(page.width / video.width, page.height / video.height);
  const standsFree = (length: number, free: number) => length === free || length < free * THRESHOLD;
  const isWhole =
    standsFree(video.width * scale, page.width) && standsFree(video.height * scale, page.height);
  return isWhole ? 'contain' : 'cover';
};
