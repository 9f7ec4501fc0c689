import { getFocusedRouteNameFromRoute, useNavigationState, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useAppContext } from '@/appComponents/AppContext';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow, CurrentShowOf } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import type { AvailableShow } from './AvailableShow';
import { FloatingCanvasView } from './FloatingCanvasView';

interface WiredFloatingCanvasViewProps {
  containerWidth: number;
  profile: Profile;
  currentSeller?: CurrentShowOf<'seller'>;
  /** The show from which the page was opened. */
  sourceShow?: CurrentShow;
  isShowCaseFocused?: boolean;
  onClosed: () => void;
}

/** Whether the seller's page has the focus, with none of its nested pages open. */
const useIsSellerPageInFront = () => {
  const { key } = useRoute();
  return useNavigationState(({ routes, index }) => {
    const focused = routes[index];
    return (
      focused?.key === key &&
      focused.name === 'sellerProfile' &&
      (getFocusedRouteNameFromRoute(focused) ?? 'home') === 'home'
    );
  });
};

/** The preview on a seller's page. Hidden if the viewer is already watching that seller, or came from their show. */
export const WiredFloatingCanvasView = ({
  containerWidth,
  profile,
  currentSeller,
  sourceShow,
  isShowCaseFocused = false,
  onClosed,
}: WiredFloatingCanvasViewProps) => {
  const isInFront = useIsSellerPageInFront();
  const [watched] = useBehaviorSubject(useAppContext().currentShow$);
  const [isPlaying, setIsPlaying] = useState(true);
  const openShow = useCommonAPI().useOpenShow();
  const navigation = useAppModalNavigation();

  const isOfSeller = (show: CurrentShow | undefined) => show && showInfo(show).seller?.id === profile.id;
  if (!isInFront || !currentSeller || isOfSeller(watched) || isOfSeller(sourceShow)) return null;

  const open = (show: AvailableShow) => {
    setIsPlaying(false);
    if (show.type === 'videoClip')
      return navigation.navigate('_anyVideoClips', {
        productStack: false,
        source: { type: 'list', videos: [show.videoClip] },
        index: 0,
      });
    openShow(show.currentShow, [], {
      reelOnly: show.type === 'seller' || undefined,
      onClosed: () => setIsPlaying(true),
    });
  };
  return (
    <FloatingCanvasView
      sellerId={profile.id}
      currentSeller={currentSeller}
      containerWidth={containerWidth}
      shouldPlay={isPlaying && !isShowCaseFocused}
      onPress={open}
      onClosed={onClosed}
    />
  );
};
