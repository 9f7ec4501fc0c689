import { useMemo } from 'react';
import { anyClipToAnyShow, sellerToAnyShow } from '@/domain/show/AnyShow';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { ProfileAnyShowGrid } from '@/flows/profiles/showGrid/ProfileAnyShowGrid';
import { useProfileShowGridMetrics } from '@/flows/profiles/showGrid/useProfileShowGridMetrics';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { joinPaginations } from './joinPaginations';
import { useProfileClips } from './useProfileClips';
import { useProfileHomeTabFocused, useProfileHomeTabPressed } from './useProfileHomeTabEvent';

const ROWS_PER_PAGE = 8;

/** The seller's clips, and below them buyers' video reviews. May begin with the store's reel. */
const SellerClipsTabContent = () => {
  const { profile, store } = useProfileContext();
  const { numberOfColumns } = useProfileShowGridMetrics();
  const { clipsPagination, reviewsPagination } = useProfileClips(numberOfColumns * ROWS_PER_PAGE);
  useProfileHomeTabFocused(() => AnalyticEvents.default.sellerProfileClipsTabViewed());
  useProfileHomeTabPressed(() => AnalyticEvents.default.sellerProfileClipsTabPressed());

  const clips = clipsPagination.data;
  const reviews = reviewsPagination.data;
  const items = useMemo(() => {
    const reel =
      featureFlags.includeStoreReelInClipsTabOfProfile && store
        ? [sellerToAnyShow(CurrentShow.Seller.create(profile, store, { scene: 'seller-profile' }))]
        : [];
    return [...reel, ...[...clips, ...reviews].map(anyClipToAnyShow)];
  }, [profile, store, clips, reviews]);
  return (
    <ProfileAnyShowGrid showBadge pagination={joinPaginations(items, [clipsPagination, reviewsPagination])} />
  );
};
export default SellerClipsTabContent;
