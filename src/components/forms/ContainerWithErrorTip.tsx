import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { css, FadeInDown, Keyframe } from 'react-native-reanimated';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { ErrorBubble } from './ErrorBubble';
import { spx } from './spx';

interface ContainerWithErrorTipProps {
  /** Shown line by line; an empty text shows an empty bubble. */
  errorMsg?: string | string[] | null;
  scaled?: Rpx;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Shows an error bubble above its children, and makes room for it, so that it covers no other text. */
export const ContainerWithErrorTip = ({
  errorMsg,
  scaled = spx,
  style,
  children,
}: ContainerWithErrorTipProps) => {
  const [height, setHeight] = useState(0);
  const [tipHeight, setTipHeight] = useState(0);
  const lines = [errorMsg ?? []].flat().flatMap((text) => text.split('\n'));
  const gap = scaled(9);
  const leave = new Keyframe({
    0: { opacity: 1, transform: [{ translateY: 0 }] },
    100: { opacity: 0, transform: [{ translateY: scaled(-10) }] },
  });
  return (
    <View style={style}>
      <Animated.View style={[styles.room, { height: lines.length && tipHeight ? tipHeight + gap : 0 }]} />
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
      {lines.length > 0 && (
        <Animated.View
          // Don't use a `Keyframe` for the entrance: in browsers it would fix the bubble's size, and a longer error
          // would cover the field.
          entering={FadeInDown.duration(200)}
          exiting={leave.duration(250)}
          onLayout={({ nativeEvent }) => setTipHeight(nativeEvent.layout.height)}
          style={[styles.tip, { bottom: height + gap }]}
        >
          <ErrorBubble lines={lines} scaled={scaled} />
        </Animated.View>
      )}
    </View>
  );
};

const styles = css.create({
  // Shorter than the entering animation: the bubble later exits from the position that it had when that animation
  // ended.
  room: { transitionProperty: 'height', transitionDuration: 150, transitionTimingFunction: 'ease-out' },
  tip: { position: 'absolute', left: 0, right: 0, zIndex: 1, pointerEvents: 'none' },
});
