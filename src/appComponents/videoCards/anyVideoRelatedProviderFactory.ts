import type { AnyVideoSource } from '@/components/navigation/AnyVideoClipsParams';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

/** What the player shows around a pressed video. */
export type RelatedVideosProvider = (video: AnyVideo) => {
  items: AnyVideo[];
  index: number;
  /** The same videos as a list that goes on growing in the player. */
  source?: AnyVideoSource;
};

export const anyVideoRelatedProviderFactory =
  (items: AnyVideo[]): RelatedVideosProvider =>
  (video) => ({ items, index: items.findIndex(({ id }) => id === video.id) });
