import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

/** What the player shows around a pressed video. */
export type RelatedVideosProvider = (video: AnyVideo) => { items: AnyVideo[]; index: number };

export const anyVideoRelatedProviderFactory =
  (items: AnyVideo[]): RelatedVideosProvider =>
  (video) => ({ items, index: items.findIndex(({ id }) => id === video.id) });
