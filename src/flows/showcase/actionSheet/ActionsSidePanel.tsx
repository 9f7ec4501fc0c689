import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';
import {
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { DesktopActionsFlowContext } from '@/appComponents/showSheet/DesktopActionsFlowContext';

/** The round buttons stand to the right of the panel. */
const BUTTONS_WIDTH = 70;
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };
const NO_FRAME = { x: 0, y: 0, width: 0, height: 0 };
const IN_SIDE_PANEL = {};

/** Where the show's action sheet stands when there is room beside the show. */
export const ActionsSidePanel = ({ children }: { children: ReactNode }) => {
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  const place = useIsCurrentShowNested()
    ? { top: insets.top + 20, right: insets.right + 70 + BUTTONS_WIDTH, height: 540 }
    : {
        top: insets.top + 50,
        right: insets.right + 20 + BUTTONS_WIDTH,
        height: Math.min(600, window.height - 80),
      };
  return (
    <DesktopActionsFlowContext value={IN_SIDE_PANEL}>
      <Animated.View entering={FadeInRight.duration(250)} style={[styles.panel, place]}>
        <SafeAreaFrameContext value={NO_FRAME}>
          <SafeAreaInsetsContext value={NO_INSETS}>{children}</SafeAreaInsetsContext>
        </SafeAreaFrameContext>
      </Animated.View>
    </DesktopActionsFlowContext>
  );
};

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    width: 420,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: 'white',
    boxShadow: '0px 8px 32px rgba(0, 0, 0, 0.28)',
  },
});
