import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useShowLogoRow } from './useShowLogoRow';
import { WiredLogoRow } from './WiredLogoRow';

const EDGE = 20;
/** The width of the comments and of the bar below them, on wide layouts. */
export const WIDE_COLUMN = 350;
/** The space for the arrows beside a nested room. */
const NESTED_SIDE = 50;
/** The height of the player's controls on wide layouts. */
const REPLAY_CONTROLS = 40;

/** The margins for everything that floats over the video, and the logo if there is one. */
export const useFloatingControlsLayout = () => {
  const insets = useSafeAreaInsets();
  const isShowRightSection = !useIsMobileLayout();
  const isReplay = useCurrentShow().type === 'replay';
  const side = EDGE + (useIsCurrentShowNested() ? NESTED_SIDE : 0);
  const hasLogo = useShowLogoRow();
  return useMemo(
    () => ({
      isShowRightSection,
      edgePadding: {
        top: insets.top + EDGE,
        right: insets.right + side,
        bottom: insets.bottom + EDGE + (isReplay && isShowRightSection ? REPLAY_CONTROLS : 0),
        left: insets.left + side,
      },
      logo: hasLogo ? <WiredLogoRow style={styles.logo} /> : undefined,
    }),
    [insets, isShowRightSection, isReplay, side, hasLogo],
  );
};

const styles = StyleSheet.create({ logo: { flexBasis: 40, justifyContent: 'flex-end' } });
