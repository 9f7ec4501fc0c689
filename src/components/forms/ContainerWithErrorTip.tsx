import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, Keyframe } from 'react-native-reanimated';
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

/** Floats what is wrong above the control that it holds, so that nothing moves. */
export const ContainerWithErrorTip = ({
  errorMsg,
  scaled = spx,
  style,
  children,
}: ContainerWithErrorTipProps) => {
  const [height, setHeight] = useState(0);
  const lines = [errorMsg ?? []].flat().flatMap((text) => text.split('\n'));
  const inPlace = { opacity: 1, transform: [{ translateY: 0 }] };
  const enter = new Keyframe({
    0: { opacity: 0, transform: [{ translateY: scaled(20) }] },
    100: { ...inPlace, easing: Easing.out(Easing.cubic) },
  });
  const leave = new Keyframe({
    0: inPlace,
    100: { opacity: 0, transform: [{ translateY: scaled(-10) }] },
  });
  return (
    <View style={style}>
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
      {lines.length > 0 && (
        <Animated.View
          entering={enter.duration(200)}
          exiting={leave.duration(250)}
          style={[styles.tip, { bottom: height + scaled(9) }]}
        >
          <ErrorBubble lines={lines} scaled={scaled} />
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  tip: { position: 'absolute', left: 0, right: 0, zIndex: 1, pointerEvents: 'none' },
});
