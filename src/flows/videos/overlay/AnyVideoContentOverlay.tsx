import { memo, Suspense, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { ShrinkToFit } from '@/components/layout/ShrinkToFit';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { AnyVideoActions } from './AnyVideoActions';
import type { AnyVideoActionsProps } from './AnyVideoActionsProps';
import { AnyVideoFooter } from './AnyVideoFooter';
import { AnyVideoHeader } from './AnyVideoHeader';
import { fadedOut } from './fadedOut';

interface AnyVideoContentOverlayProps extends AnyVideoActionsProps {
  visible: boolean;
  /** Sets the padding around the texts and buttons. */
  style?: StyleProp<ViewStyle>;
}

const fade = { duration: 250, easing: Easing.linear };

/** The texts and buttons over a playing video. */
export const AnyVideoContentOverlay = memo(({ visible, style, ...actions }: AnyVideoContentOverlayProps) => {
  const { rpx } = useResponsiveContext();
  const isMobileLayout = useIsMobileLayout();
  const { video, nested } = actions;
  const opacity = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the overlay fades in again for another video
  useEffect(() => {
    opacity.value = withTiming(visible ? 1 : 0, fade);
    return () => cancelAnimation(opacity);
  }, [visible, video.id, opacity]);
  const look = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, look]}>
      <Suspense fallback={null}>
        <View pointerEvents="box-none" style={[styles.row, { gap: rpx(30) }, style, !visible && fadedOut]}>
          <View pointerEvents="box-none" style={styles.words}>
            {/* Errors in texts or products must not remove the actions, which include the close button. */}
            <ErrorBoundary>
              <AnyVideoHeader video={video} />
              {/* On phone layouts the top margin leaves space for the feed's floating search button. */}
              <ShrinkToFit
                towards="left bottom"
                style={[styles.footer, nested && isMobileLayout && { marginTop: rpx(25) }]}
              >
                <AnyVideoFooter video={video} embedded={actions.embedded} />
              </ShrinkToFit>
            </ErrorBoundary>
          </View>
          <AnyVideoActions {...actions} />
        </View>
      </Suspense>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  words: { flex: 1, overflow: 'hidden', alignItems: 'flex-start' },
  footer: { flex: 1, width: '100%' },
});
