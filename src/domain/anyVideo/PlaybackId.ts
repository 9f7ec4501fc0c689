import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

const build = (kind: string) => (id: string) => `${kind}-${id}`;

const videoClip = build('videoClip');
const liveShow = build('liveShow');
const upcomingShow = build('upcomingShow');
const replay = build('replay');
const reel = build('reel');

/** The name under which a player remembers how far a video was watched, wherever it is shown. */
export const PlaybackId = {
  videoClip,
  liveShow,
  upcomingShow,
  replay,
  /** By the seller's id. */
  reel,
  review: build('review'),
  thankYou: build('thankYou'),
  show: (show: CurrentShow) =>
    show.type === 'seller' ? reel(show.seller.id) : build(show.type)(showInfo(show).identifier),
};
