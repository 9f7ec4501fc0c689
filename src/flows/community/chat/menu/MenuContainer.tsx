import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import { Colors } from '@/components/look/Colors';
import { Dialog } from '@/components/modals/Dialog';
import { type BubbleFrame, makeBubblePath } from './menuGeometry';

interface MenuContainerProps extends BubbleFrame, PropsWithChildren {
  x: number;
  y: number;
  onEscape: () => void;
}

/** The menu's speech bubble. It grows out of the message that it points at. */
export const MenuContainer = ({ x, y, onEscape, children, ...frame }: MenuContainerProps) => {
  const { width, height, radius, strokeWidth, pointerHeight } = frame;
  const [rimId, rim] = useUniqueSvgElementId();
  const pointsUp = frame.pointerLocation === 'top';
  const body = { top: pointsUp ? pointerHeight : 0, width, height: height - pointerHeight };
  const shift = pointsUp ? -body.height : body.height;

  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(1, { duration: 150 });
  }, [shown]);
  const growth = useAnimatedStyle(() => {
    const part = interpolate(shown.value, [0, 1], [0.5, 1]);
    return { opacity: part, transform: [{ translateY: shift * (1 - shown.value) }, { scale: part }] };
  });

  return (
    <Dialog role="menu" onEscape={onEscape} style={[styles.free, { left: x, top: y, width, height }, growth]}>
      <View style={[styles.free, styles.shadow, body, { borderRadius: radius }]} />
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} style={styles.free}>
        <Defs>
          <LinearGradient id={rimId} x1="0" y1="0" x2="0" y2="1">
            <Stop offset={0} stopColor="rgb(75, 75, 75)" />
            <Stop offset={1} stopColor="rgb(40, 40, 40)" stopOpacity={0.35} />
          </LinearGradient>
        </Defs>
        <Path d={makeBubblePath(frame)} fill={Colors.Black} stroke={rim} strokeWidth={strokeWidth} />
      </Svg>
      <View style={[styles.free, body, { padding: strokeWidth }]}>{children}</View>
    </Dialog>
  );
};

const styles = StyleSheet.create({
  free: { position: 'absolute' },
  shadow: { boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.25)' },
});
