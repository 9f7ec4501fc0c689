import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { BottomSheetContext, type BottomSheetScope } from '@/components/sheets/BottomSheetContext';
import { GridSkeleton, type GridSkeletonProps } from './GridSkeleton';

interface GridEmptyViewProps extends GridSkeletonProps {
  isLoading: boolean;
  /** Says that there is nothing. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentLoaderStyle?: StyleProp<ViewStyle>;
}

/** Stands for a grid that is still loading or has nothing to show. */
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

/** Keeps its content in the middle of the part of the sheet that shows. */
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
