import { useEffect } from 'react';
import type { ProfileRouteParams } from '@/components/navigation/routes';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';

interface Visit extends Pick<ProfileRouteParams, 'sourceShow' | 'scene' | 'onPageViewed'> {
  /** Previews aren't tracked: only the profile's owner sees them. */
  isPreview: boolean;
}

export const useTrackProfilePageView = (
  profile: Profile | null | undefined,
  { isPreview, sourceShow, scene, onPageViewed }: Visit,
) => {
  const id = profile?.id;
  const isSeller = Boolean(profile && isSellerProfile(profile));
  const name = profile ? nicknameWithInitial(profile) : '';
  const showType = sourceShow?.type;
  useEffect(() => {
    if (!id || isPreview) return;
    const events = AnalyticEvents.default;
    if (isSeller) events.sellerProfileOpen({ sellerId: id, sellerName: name, showType, scene });
    else events.userProfileOpen({ targetUserId: id, targetUserName: name, scene });
  }, [id, isSeller, name, scene, showType, isPreview]);
  usePageViewTracking((events) => {
    if (!isPreview) onPageViewed?.(events);
  });
};
