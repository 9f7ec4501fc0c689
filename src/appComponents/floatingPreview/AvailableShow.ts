import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import { PlaybackId } from '@/domain/anyVideo/PlaybackId';
import { CurrentShow, type CurrentShowOf } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';

type AvailableShowOf<Type extends 'liveShow' | 'upcomingShow' | 'replay' | 'seller'> = {
  type: Type;
  currentShow: CurrentShowOf<Type>;
};

/** The seller's show or video that a preview plays. The type `seller` means the store reel. */
export type AvailableShow =
  | AvailableShowOf<'liveShow'>
  | AvailableShowOf<'upcomingShow'>
  | AvailableShowOf<'replay'>
  | AvailableShowOf<'seller'>
  | { type: 'videoClip'; videoClip: KesClipVideoInfo };

export const availableShowFromLiveShow = (stream: LiveStream): AvailableShow => ({
  type: 'liveShow',
  currentShow: CurrentShow.LiveShow.create(stream),
});
export const availableShowFromUpcomingShow = (show: UpcomingShow): AvailableShow => ({
  type: 'upcomingShow',
  currentShow: CurrentShow.UpcomingShow.create(show),
});
export const availableShowFromReplay = (stream: LiveStream): AvailableShow => ({
  type: 'replay',
  currentShow: CurrentShow.Replay.create(stream),
});
export const availableShowFromSeller = (currentShow: CurrentShowOf<'seller'>): AvailableShow => ({
  type: 'seller',
  currentShow,
});
export const availableShowFromVideoClip = (videoClip: KesClipVideoInfo): AvailableShow => ({
  type: 'videoClip',
  videoClip,
});

/** The playback id of the previewed show or video. */
export const availableShowId = (show: AvailableShow) =>
  show.type === 'videoClip' ? PlaybackId.videoClip(show.videoClip.id) : PlaybackId.show(show.currentShow);
