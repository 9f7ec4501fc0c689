import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCheckIsBroadcasting } from '@/appComponents/currentShow/useCheckIsBroadcasting';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { SwipeArea } from './SwipeArea';

interface ShowCaseSingleShowGestureDetectorProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The whole of a show can be swiped, but nobody swipes a show away that this device sends. */
export const ShowCaseSingleShowGestureDetector = (props: ShowCaseSingleShowGestureDetectorProps) => {
  const isBroadcasting = useCheckIsBroadcasting()(useCurrentShow());
  return <SwipeArea {...props} enabled={!isBroadcasting} />;
};
