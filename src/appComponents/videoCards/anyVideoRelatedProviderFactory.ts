import type { AnyVideoSource } from '@/components/navigation/AnyVideoClipsParams';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

/** Returns the videos that the player opens with, and the index of the pressed one. */
export type RelatedVideosProvider = (video: AnyVideo) => {
  items: AnyVideo[];
  index: number;
  /** The same videos as a source from which the player can load more. */
  source?: AnyVideoSource;
};

export const anyVideoRelatedProviderFactory =
  (items: AnyVideo[]): RelatedVideosProvider =>
  (video) => ({ items, index: items.findIndex(({ id }) => id === video.id) });
