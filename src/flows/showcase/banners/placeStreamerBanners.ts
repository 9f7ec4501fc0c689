import type { StreamerTarget } from './SellerBanner';

export interface StreamerBannerPlace {
  target: StreamerTarget;
  place: 'upper' | 'topEdge' | 'middle';
}

interface Situation {
  /** Whose device this is. */
  watcher: 'host' | 'guest' | 'viewer';
  isMobile: boolean;
  isHostKnown: boolean;
}

/** Which of a call's two videos get a name banner, and where. On phone layouts the show's own banner names the host. */
export const placeStreamerBanners = ({
  watcher,
  isMobile,
  isHostKnown,
}: Situation): StreamerBannerPlace[] => {
  if (watcher === 'viewer' && !isHostKnown) return [];
  if (isMobile) return [{ target: 'secondary', place: 'middle' }];
  if (watcher === 'host')
    return [
      { target: 'primary', place: 'topEdge' },
      { target: 'secondary', place: 'middle' },
    ];
  if (!isHostKnown) return [{ target: 'secondary', place: 'upper' }];
  return [
    { target: 'primary', place: 'upper' },
    { target: 'secondary', place: 'middle' },
  ];
};
