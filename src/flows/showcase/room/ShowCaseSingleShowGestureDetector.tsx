import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useIsInitialIndex } from '@/flows/showcase/context/useIsInitialIndex';
import { useIsPassingBy } from '@/flows/showcase/context/useIsPassingBy';
import { SwipeArea } from './SwipeArea';

interface ShowCaseSingleShowGestureDetectorProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The whole of a show can be swiped, but nobody swipes a show away that this device sends, unless a swipe has led there. */
export const ShowCaseSingleShowGestureDetector = (props: ShowCaseSingleShowGestureDetectorProps) => {
  const isBroadcasting = useCheckIsBroadcasting()(useCurrentShow());
  const hasSwipedHere = !useIsInitialIndex();
  const isPassingBy = useIsPassingBy();
  return <SwipeArea {...props} enabled={!isBroadcasting || (hasSwipedHere && isPassingBy)} />;
};
