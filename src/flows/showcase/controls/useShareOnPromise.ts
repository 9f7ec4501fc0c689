import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShare } from '@/appComponents/sharing/useShare';
import { useOnPromise } from '@/components/actions/useOnPromise';
import type { ShareAsset } from '@/domain/sharing/ShareAsset';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { isPastShow } from '@/domain/show/isPastShow';
import { useIsInEmbeddedMode } from '@/flows/showcase/context/useIsInEmbeddedMode';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';

const triggerLocations = {
  liveShow: 'live-show',
  replay: 'replay',
  upcomingShow: 'upcoming-show',
  seller: 'seller-profile',
  event: 'event',
  promotion: 'promotion',
} as const satisfies Record<CurrentShow['type'], string>;

/** Opens the share sheet for the show, with a picture or video of it if there is one. */
export const useShareOnPromise = (takeShot?: () => Promise<ShareAsset | undefined>) => {
  const show = useCurrentShow();
  const share = useShare();
  const isEmbedded = useIsInEmbeddedMode();
  const linkId = useCurrentShareLinkId();
  return useOnPromise(async () => {
    const triggerLocation = isPastShow(show) ? 'past' : triggerLocations[show.type];
    AnalyticEvents.default.shareBottomSheetOpen({ triggerLocation, linkId });
    share({
      target: { type: 'show', show },
      asset: await takeShot?.(),
      isEmbedded,
      onPageViewed: (events) => {
        if (show.type !== 'liveShow') return false;
        events.sellerLiveShowShareActionSheetViewed();
        return true;
      },
    });
  });
};
