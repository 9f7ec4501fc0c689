import { Suspense } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { LastListing } from './LastListing';

/** Hidden on wide layouts while the side panel is open. */
export const WiredLastListing = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const show = useCurrentShow();
  const isMobile = useIsMobileLayout();
  const [isPresentingActions] = useBehaviorSubject(useShowCaseContext().isPresentingActions);
  if (isPresentingActions && !isMobile) return null;
  return (
    <Suspense>
      <LastListing source={show} style={style} />
    </Suspense>
  );
};
