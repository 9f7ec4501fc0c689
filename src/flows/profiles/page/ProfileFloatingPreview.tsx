import { Suspense, useState } from 'react';
import { useIsUserBlocked } from '@/appComponents/commonActions/useIsUserBlocked';
import { WiredFloatingCanvasView } from '@/appComponents/floatingPreview/WiredFloatingCanvasView';
import { PublicFeaturesContextProvider } from '@/appComponents/publicFeatures/PublicFeaturesContextProvider';
import { useAdaptiveContainerWidth } from '@/components/layout/useAdaptiveContainerWidth';
import type { ProfileRouteParams } from '@/components/navigation/routes';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import type { Profile } from '@/domain/profile/Profile';
import type { Store } from '@/domain/show/Store';
import { useSellerShow } from './useSellerShow';

interface ProfileFloatingPreviewProps
  extends Pick<
    ProfileRouteParams,
    'sourceShow' | 'initialNavigateTarget' | 'hideFloatingCanvas' | 'isShowCaseFocused'
  > {
  profile: Profile;
  store?: Store;
}

/** Floating preview of the seller's show or video. Not shown if the page was opened for something else. */
export const ProfileFloatingPreview = ({
  profile,
  store,
  sourceShow,
  initialNavigateTarget,
  hideFloatingCanvas,
  isShowCaseFocused,
}: ProfileFloatingPreviewProps) => {
  const containerWidth = useAdaptiveContainerWidth();
  const isBlocked = useIsUserBlocked(profile.id);
  const currentSeller = useSellerShow({ profile, store, sourceShow });
  const [isClosed, setIsClosed] = useState(false);
  if (hideFloatingCanvas || initialNavigateTarget || isBlocked || isClosed || !isSellerProfile(profile))
    return null;
  return (
    <Suspense>
      <PublicFeaturesContextProvider userId={profile.id} isSeller>
        <WiredFloatingCanvasView
          containerWidth={containerWidth}
          profile={profile}
          currentSeller={currentSeller}
          sourceShow={sourceShow}
          isShowCaseFocused={isShowCaseFocused}
          onClosed={() => setIsClosed(true)}
        />
      </PublicFeaturesContextProvider>
    </Suspense>
  );
};
