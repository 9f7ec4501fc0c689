import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { BottomSheetContext, type BottomSheetScope } from '@/components/sheets/BottomSheetContext';
import { GridSkeleton, type GridSkeletonProps } from './GridSkeleton';

interface GridEmptyViewProps extends GridSkeletonProps {
  isLoading: boolean;
  /** Shown when the grid is empty. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentLoaderStyle?: StyleProp<ViewStyle>;
}

/** Shown in place of a grid that is loading or empty. */
export const GridEmptyView = ({
  isLoading,
  children,
  style,
  contentLoaderStyle,
  ...grid
}: GridEmptyViewProps) => {
  const sheet = useContext(BottomSheetContext);
  if (isLoading) return <GridSkeleton {...grid} style={contentLoaderStyle} />;
  return (
    <View style={[styles.center, { paddingBottom: sheet ? 100 : 0 }, style]}>
      {sheet ? <InSightOfSheet sheet={sheet}>{children}</InSightOfSheet> : children}
    </View>
  );
};

/** Centres its content in the visible part of the sheet. */
const InSightOfSheet = ({ sheet, children }: { sheet: BottomSheetScope; children?: ReactNode }) => {
  const { pos, snapPoints } = sheet;
  const raised = useAnimatedStyle(() => {
    const highest = snapPoints.value.at(-1) ?? 0;
    return { transform: [{ translateY: (pos.value - highest) / 2 }] };
  });
  return <Animated.View style={raised}>{children}</Animated.View>;
};

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
