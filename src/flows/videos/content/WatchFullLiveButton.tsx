import { BlurView } from 'expo-blur';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useAnyVideoClipsContext } from '@/flows/videos/player/useAnyVideoClipsContext';

interface WatchFullLiveButtonProps {
  title?: string;
  /** Pauses the animation; set while the video isn't playing. */
  paused?: boolean;
  onPress: () => void;
}

/** Animation delays, in milliseconds, of the bars that rise and fall like a sound meter. */
const DELAYS = [0, -450, -200];

/** The button in the middle of a video that opens its show. */
export const WatchFullLiveButton = ({
  title = 'Watch Live Show',
  paused,
  onPress,
}: WatchFullLiveButtonProps) => {
  const { rpx } = useResponsiveContext();
  const isMobile = useIsMobileLayout();
  const { pageSize } = useAnyVideoClipsContext();
  // On a small page the products reach into the middle, so the button moves to the top.
  const isLow = pageSize.height < rpx(410) && pageSize.width < rpx(700);
  const height = rpx(56);
  const animationPlayState = paused ? 'paused' : 'running';
  return (
    <View
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, styles.place, isLow && { justifyContent: 'flex-start' }]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onPress}
        style={[styles.pill, { height, borderRadius: height, top: isMobile || isLow ? rpx(64) : 0 }]}
      >
        <BlurView
          tint="dark"
          intensity={100}
          style={[styles.content, { paddingHorizontal: rpx(20), borderRadius: height }]}
        >
          <View style={[styles.bars, { width: rpx(44), height: rpx(44) }]}>
            {DELAYS.map((animationDelay) => (
              <Animated.View
                key={animationDelay}
                style={[motion.bar, { width: rpx(4), height: rpx(20), animationDelay, animationPlayState }]}
              />
            ))}
          </View>
          <Typography.Text size={rpx(16)} bold color="white">
            {title.toUpperCase()}
          </Typography.Text>
        </BlurView>
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  pill: { overflow: 'hidden' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  bars: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
const motion = css.create({
  bar: {
    borderRadius: 2,
    backgroundColor: Colors.Lime,
    animationName: { from: { transform: [{ scaleY: 0.3 }] }, to: { transform: [{ scaleY: 1 }] } },
    animationDuration: 600,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  },
});
