import { memo, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

export interface AnyVideoActionsProps {
  video: AnyVideo;
  /** The owner may edit and delete the video here. */
  editable?: boolean;
  /** The player is part of a web page of its own. */
  embedded?: boolean;
  /** The player is part of another page of the app. */
  nested?: boolean;
  shouldPlay?: boolean;
  focused?: boolean;
  /** It is the player's current video. */
  active?: boolean;
  onUpdated?: (video: AnyVideo) => void;
  onDeleted?: (video: AnyVideo) => void;
}

interface AnyVideoContentOverlayProps extends AnyVideoActionsProps {
  visible: boolean;
  /** The space around the texts and buttons. */
  style?: StyleProp<ViewStyle>;
}

const fade = { duration: 250, easing: Easing.linear };

/** The texts and buttons over a playing video. */
export const AnyVideoContentOverlay = memo(({ visible, style, ...actions }: AnyVideoContentOverlayProps) => {
  const { rpx } = useResponsiveContext();
  const { id } = actions.video;
  const opacity = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another video fades in anew
  useEffect(() => {
    opacity.value = withTiming(visible ? 1 : 0, fade);
    return () => cancelAnimation(opacity);
  }, [visible, id, opacity]);
  const look = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return (
    <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, look]}>
      <View pointerEvents="box-none" style={[styles.row, { gap: rpx(30) }, style]} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({ row: { flex: 1, flexDirection: 'row' } });
