import { useCallback, useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { formatDuration } from './formatDuration';
import { PauseIcon, PlayIcon, ReplayIcon } from './playbackIcons';
import { useReplayPlayerContext } from './ReplayPlayerContext';
import { ReplaySlider } from './ReplaySlider';
import { useCanvasLayoutStyle } from './useCanvasLayoutStyle';
import { useTimer } from './useTimer';

const SHOWN_FOR = 3000;

const buttons = {
  playing: { label: 'Pause', Icon: PauseIcon, command: 'pause' },
  paused: { label: 'Play', Icon: PlayIcon, command: 'play' },
  ended: { label: 'Play again', Icon: ReplayIcon, command: 'replay' },
  buffering: { label: 'Pause', Icon: PauseIcon, command: undefined },
  error: { label: 'Pause', Icon: PauseIcon, command: undefined },
} as const;

const VisibleControls = () => {
  const { visible$, state$, command$ } = useReplayPlayerContext();
  const [{ status, position, duration }] = useBehaviorSubject(state$);
  const { rpx } = useResponsiveContext();
  const canvasStyle = useCanvasLayoutStyle();
  const { arm, cancel } = useTimer();
  const hideLater = useCallback(() => arm(() => visible$.next(false), SHOWN_FOR), [arm, visible$]);
  useEffect(hideLater, [hideLater]);

  const { label, Icon, command } = buttons[status];
  const press = () => {
    hideLater();
    if (command) command$.next({ type: command });
  };
  const timeLeft = status === 'ended' ? 0 : Math.max(0, (duration ?? 0) - position);
  return (
    <Pressable accessible={false} tabIndex={-1} style={styles.whole} onPress={() => visible$.next(false)}>
      <View style={[canvasStyle, styles.row, { paddingHorizontal: rpx(15) }]}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={label}
          onPress={press}
          style={[styles.button, { width: rpx(56), height: rpx(56) }]}
        >
          <Icon />
        </TouchableOpacity>
        <ReplaySlider
          onSlidingStart={cancel}
          onSought={hideLater}
          style={[styles.slider, { marginLeft: rpx(10), marginRight: rpx(4) }]}
        />
        <Typography.Text
          numberOfLines={1}
          adjustsFontSizeToFit
          color="rgba(255, 255, 255, 0.75)"
          size={rpx(10)}
          style={[styles.time, { width: rpx(30) }]}
        >
          {`-${formatDuration(timeLeft)}`}
        </Typography.Text>
      </View>
    </Pressable>
  );
};

/** Pause button, position and time left. Hidden again some seconds after the last use. */
export const ReplayPlayerControls = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const [isVisible] = useBehaviorSubject(useReplayPlayerContext().visible$);
  return (
    isVisible && (
      <Animated.View
        entering={FadeIn.duration(350)}
        exiting={FadeOut.duration(250)}
        style={[styles.dimmed, style]}
      >
        <VisibleControls />
      </Animated.View>
    )
  );
};

const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  whole: { flex: 1, cursor: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { borderRadius: 100, alignItems: 'center', justifyContent: 'center' },
  slider: { flex: 1, height: 40 },
  time: { textAlign: 'right' },
});
