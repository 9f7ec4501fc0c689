import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

const build = (kind: string) => (id: string) => `${kind}-${id}`;

const videoClip = build('videoClip');
const liveShow = build('liveShow');
const upcomingShow = build('upcomingShow');
const replay = build('replay');
const reel = build('reel');

/** The id under which players remember the position in a video, the same on every page that shows it. */
export const PlaybackId = {
  videoClip,
  liveShow,
  upcomingShow,
  replay,
  /** Takes the seller's id. */
  reel,
  review: build('review'),
  thankYou: build('thankYou'),
  show: (show: CurrentShow) =>
    show.type === 'seller' ? reel(show.seller.id) : build(show.type)(showInfo(show).identifier),
};
