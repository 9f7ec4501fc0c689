import type { ReactNode } from 'react';
import { useAddClipNavigation } from '@/appComponents/clips/useAddClipNavigation';
import { useCanGoLive } from '@/appComponents/currentShow/useCanGoLive';
import { useCreateRovanta } from '@/appComponents/rovanta/useCreateRovanta';
import { useIsRovantaEnabledForCurrentSeller } from '@/appComponents/rovanta/useIsRovantaEnabledForCurrentSeller';
import { useCallbackWithPresentSellerOnboardingWhenNeeded } from '@/appComponents/sellerOnboarding/presentSellerOnboarding';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useStoreFrontNavigation } from '@/components/navigation/useStoreFrontNavigation';
import { useIsKesClipsFeatureEnabled } from '@/services/publicConfig/useIsKesClipsFeatureEnabled';
import { clipsChanged$ } from '@/services/videos/clipsChanged$';
import { ClockIcon, PlayCircleIcon, RovantaIcon, VideoCameraIcon } from './actionIcons';
import { useScheduleUpcomingShow } from './useScheduleUpcomingShow';

interface SellerAction {
  type: 'schedule-show' | 'add-video-clip' | 'create-rovanta' | 'go-live';
  title: string;
  icon: ReactNode;
  isAvailable: boolean;
  run: () => void;
}

const CLIPS_TAB_DELAY = 500;

/** The actions that the signed-in seller can start here, in display order. */
export const useSellerActions = (): SellerAction[] => {
  const { push } = useAppModalNavigation();
  const canGoLive = useCanGoLive();
  const canAddClip = useIsKesClipsFeatureEnabled();
  const canCreateRovanta = useIsRovantaEnabledForCurrentSeller();
  const createRovanta = useCreateRovanta();
  const tabs = useStoreFrontNavigation();
  const scheduleShow = useCallbackWithPresentSellerOnboardingWhenNeeded(useScheduleUpcomingShow());
  const goLive = useCallbackWithPresentSellerOnboardingWhenNeeded(() => push('goLive'));
  const addClip = useAddClipNavigation(() => {
    clipsChanged$.next();
    setTimeout(() => tabs.navigate('clips'), CLIPS_TAB_DELAY);
  });
  const actions: SellerAction[] = [
    {
      type: 'schedule-show',
      title: 'Schedule a Show',
      icon: <ClockIcon />,
      isAvailable: canGoLive,
      run: scheduleShow,
    },
    {
      type: 'add-video-clip',
      title: 'Add a Clip',
      icon: <PlayCircleIcon />,
      isAvailable: canAddClip,
      run: addClip,
    },
    {
      type: 'create-rovanta',
      title: 'Create Rovanta',
      icon: <RovantaIcon />,
      isAvailable: canCreateRovanta,
      run: createRovanta,
    },
    {
      type: 'go-live',
      title: 'Start a Live Show',
      icon: <VideoCameraIcon />,
      isAvailable: canGoLive,
      run: goLive,
    },
  ];
  return actions.filter(({ isAvailable }) => isAvailable);
};
