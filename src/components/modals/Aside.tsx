import { type ReactNode, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { interpolate, useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { AsideContext } from './AsideContext';
import { Dialog } from './Dialog';
import { ModalBackdrop } from './ModalBackdrop';
import { DraftProvider, useDraftGuard } from './useDraft';
import { useModalMotion } from './useModalMotion';

interface AsideProps {
  /** A press beside the panel closes it. */
  dismissible?: boolean;
  children?: ReactNode;
}

const SHADOW = 48;
/** Critically damped: past its place the panel would show a gap at the edge of the screen. */
const slideIn = () => withSpring(1, { mass: 1, stiffness: 260, damping: 33 });

/** The page as a panel along the right edge of the screen. */
export const Aside = ({ dismissible = false, children }: AsideProps) => {
  const { rpx } = useResponsiveContext();
  const isDark = useIsDarkMode();
  const window = useWindowDimensions();
  const width = Math.min(rpx(414), window.width);
  const scope = useMemo(() => ({ width }), [width]);
  const { backdrop, card, leave, isLeaving } = useModalMotion({ enterCard: slideIn });
  const panelMotion = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(card.value, [0, 1], [width + SHADOW, 0]) }],
  }));
  const { drafts, beforeDismiss } = useDraftGuard();
  const dismiss = dismissible ? () => beforeDismiss(leave) : undefined;
  return (
    <View style={styles.page} pointerEvents={isLeaving ? 'none' : 'auto'}>
      <ModalBackdrop shown={backdrop} onPress={dismiss} />
      <Dialog
        style={[styles.panel, { width, backgroundColor: isDark ? '#191919' : '#fff' }, panelMotion]}
        onEscape={dismiss}
      >
        <AsideContext.Provider value={scope}>
          <DraftProvider value={drafts}>{children}</DraftProvider>
        </AsideContext.Provider>
      </Dialog>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    boxShadow: `0px 0px ${SHADOW}px rgba(0, 0, 0, 0.35)`,
  },
});
