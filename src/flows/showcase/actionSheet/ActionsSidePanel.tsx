import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';
import {
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { DesktopActionsFlowContext } from '@/appComponents/showSheet/DesktopActionsFlowContext';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';

/** Width of the column with the show's round buttons, to the right of the panel. */
const BUTTONS_WIDTH = 70;
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };
const NO_FRAME = { x: 0, y: 0, width: 0, height: 0 };
const IN_SIDE_PANEL = {};

interface ActionsSidePanelProps {
  /** False on phone layouts: `children` are then a sheet over the show instead of a panel beside it. */
  isBeside: boolean;
  children: ReactNode;
}

const usePlace = (isBeside: boolean) => {
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const besideShow = useIsCurrentShowNested()
    ? { top: insets.top + 20, bottom: 20, maxHeight: 540, right: insets.right + 70 + BUTTONS_WIDTH }
    : {
        top: insets.top + 50,
        right: insets.right + 20 + BUTTONS_WIDTH,
        height: Math.min(600, window.height - 80),
      };
  return isBeside ? [styles.place, besideShow] : StyleSheet.absoluteFill;
};

/**
 * Blocks presses briefly after a page has opened by itself or a task has ended: in the panel, or on phone layouts in
 * the whole show.
 */
export const SidePanelGuard = ({ isBeside }: Pick<ActionsSidePanelProps, 'isBeside'>) => (
  <View pointerEvents="box-none" style={usePlace(isBeside)}>
    <SecondPressGuard />
  </View>
);

/** Holds the show's action sheet: as a panel beside the show if there is room, otherwise over the show. */
export const ActionsSidePanel = ({ isBeside, children }: ActionsSidePanelProps) => {
  const insets = useSafeAreaInsets();
  const frame = useSafeAreaFrame();
  return (
    <DesktopActionsFlowContext value={isBeside ? IN_SIDE_PANEL : undefined}>
      <Animated.View
        entering={isBeside ? FadeInRight.duration(250) : undefined}
        pointerEvents={isBeside ? 'auto' : 'box-none'}
        style={[usePlace(isBeside), isBeside && styles.panel]}
      >
        <SafeAreaFrameContext value={isBeside ? NO_FRAME : frame}>
          <SafeAreaInsetsContext value={isBeside ? NO_INSETS : insets}>{children}</SafeAreaInsetsContext>
        </SafeAreaFrameContext>
      </Animated.View>
    </DesktopActionsFlowContext>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', width: 420 },
  panel: {
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0px 8px 32px rgba(0, 0, 0, 0.28)',
  },
});
