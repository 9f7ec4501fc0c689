import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useIsInitialIndex } from '@/flows/showcase/context/useIsInitialIndex';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { onAir$ } from '@/services/video/onAir$';
import { SwipeArea } from './SwipeArea';

interface ShowCaseSingleShowGestureDetectorProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Lets the user swipe anywhere on a show to get to the next one. Disabled in a show that this device broadcasts, unless
 * the user has swiped to it and this window isn't on air with it.
 */
export const ShowCaseSingleShowGestureDetector = (props: ShowCaseSingleShowGestureDetectorProps) => {
  const show = useCurrentShow();
  const isBroadcasting = useCheckIsBroadcasting()(show);
  const hasSwipedHere = !useIsInitialIndex();
  const [onAir] = useBehaviorSubject(onAir$);
  const isOnAir = onAir?.liveStreamId === showInfo(show).identifier;
  return <SwipeArea {...props} enabled={!isBroadcasting || (hasSwipedHere && !isOnAir)} />;
};
