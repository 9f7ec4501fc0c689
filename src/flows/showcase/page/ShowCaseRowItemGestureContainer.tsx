import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from '@/flows/showcase/context/ShowCaseRowContext';
import { RowPlaceContext } from './RowPlaceContext';

interface ShowCaseRowItemGestureContainerProps {
  index: number;
  children: ReactNode;
}

/** One show's page in the vertical row. */
export const ShowCaseRowItemGestureContainer = ({
  index,
  children,
}: ShowCaseRowItemGestureContainerProps) => {
  const place = use(RowPlaceContext);
  const isOnView = use(ShowCaseRowContext)?.currentIndex === index;
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(index - (place?.value ?? index)) * 100}%` }],
  }));
  return (
    <ShowCaseRowIndexContext value={index}>
      <Animated.View style={[StyleSheet.absoluteFill, moved]} aria-hidden={!isOnView}>
        {children}
      </Animated.View>
    </ShowCaseRowIndexContext>
  );
};
