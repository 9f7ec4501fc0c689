import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Image } from '@/components/images/Image';
import { usePersistFn } from '@/services/async/usePersistFn';

const CLOSEST = 4;
const DOUBLE_TAP = 2.5;
/**
 * The phone app decodes a picture only in the size of its view. To keep it sharp when zoomed in, the view is enlarged
 * by this factor and scaled down again. Its parent is scaled, because iPhones take the picture's own scale into
 * account.
 */
const SHARPNESS = 2;

interface ZoomablePhotoProps {
  url: string;
  width: number;
  height: number;
  /** While it is zoomed, a finger moves the photo and not the row of photos. */
  isZoomed: boolean;
  onZoomedChange: (isZoomed: boolean) => void;
  onTap: () => void;
}

/** A photo to enlarge with two fingers or a double tap, and then to move with one finger. */
export const ZoomablePhoto = ({ url, width, height, isZoomed, ...handlers }: ZoomablePhotoProps) => {
  const scale = useSharedValue(1);
  const left = useSharedValue(0);
  const top = useSharedValue(0);
  const startScale = useSharedValue(1);
  const start = useSharedValue({ left: 0, top: 0 });
  const onZoomedChange = usePersistFn(handlers.onZoomedChange);
  const onTap = usePersistFn(handlers.onTap);

  /** Limits the zoom, and keeps the photo's edges from moving into the screen. */
  const settle = (wanted: number, x: number, y: number) => {
    'worklet';
    const next = Math.min(Math.max(wanted, 1), CLOSEST);
    const [farthestX, farthestY] = [((next - 1) * width) / 2, ((next - 1) * height) / 2];
    scale.value = withTiming(next, { duration: 160 });
    left.value = withTiming(Math.min(Math.max(x, -farthestX), farthestX), { duration: 160 });
    top.value = withTiming(Math.min(Math.max(y, -farthestY), farthestY), { duration: 160 });
    scheduleOnRN(onZoomedChange, next > 1);
  };

  const pinch = Gesture.Pinch()
    .onStart(() => {
      startScale.value = scale.value;
    })
    .onUpdate((event) => {
      scale.value = Math.min(Math.max(startScale.value * event.scale, 0.8), CLOSEST * 1.2);
    })
    .onEnd(() => settle(scale.value, left.value, top.value));
  const move = Gesture.Pan()
    .enabled(isZoomed)
    .onStart(() => {
      start.value = { left: left.value, top: top.value };
    })
    .onUpdate((event) => {
      left.value = start.value.left + event.translationX;
      top.value = start.value.top + event.translationY;
    })
    .onEnd(() => settle(scale.value, left.value, top.value));
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(({ x, y }) => {
      if (scale.value > 1) return settle(1, 0, 0);
      // The point that was tapped stays under the finger.
      const away = DOUBLE_TAP - 1;
      settle(DOUBLE_TAP, (width / 2 - x) * away, (height / 2 - y) * away);
    });
  const tap = Gesture.Tap().onEnd(() => scheduleOnRN(onTap));

  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: left.value }, { translateY: top.value }, { scale: scale.value }],
  }));
  const box = {
    left: (width * (1 - SHARPNESS)) / 2,
    top: (height * (1 - SHARPNESS)) / 2,
    width: width * SHARPNESS,
    height: height * SHARPNESS,
  };
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, move, Gesture.Exclusive(doubleTap, tap))}>
      <View style={[styles.page, { width, height }]}>
        <Animated.View style={[StyleSheet.absoluteFill, place]}>
          <View style={[styles.photo, box]}>
            <Image source={url} contentFit="contain" draggable={false} style={StyleSheet.absoluteFill} />
          </View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  page: { overflow: 'hidden' },
  photo: { position: 'absolute', transform: [{ scale: 1 / SHARPNESS }] },
});
