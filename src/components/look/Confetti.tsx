import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { Colors } from './Colors';

/** The area for each piece, in square points. */
const ROOM = 4200;
const MOST_PIECES = 160;
const colors = [Colors.Lime, Colors.Purple, Colors.LightPurple, Colors.Magenta, Colors.Orange2, Colors.White];

const between = (least: number, most: number) => least + Math.random() * (most - least);

/** One piece of paper, which starts at a random height. Nearer pieces are larger and faster. */
const createPiece = (key: number) => {
  const nearness = between(0, 1);
  const duration = 7500 - nearness * 3500;
  const isStreamer = key % 4 === 0;
  const width = 5 + nearness * 6;
  return {
    key,
    duration,
    headStart: between(0, duration),
    sway: between(12, 40) * (key % 2 ? 1 : -1),
    turns: between(1, 3) * (key % 3 ? 360 : -360),
    look: {
      left: `${between(-2, 100)}%`,
      width: isStreamer ? width / 2 : width,
      height: isStreamer ? width * 2.4 : width * 1.4,
      borderRadius: key % 5 === 0 ? width : 1.5,
      backgroundColor: colors[key % colors.length],
      opacity: 0.55 + nearness * 0.45,
    },
  } as const;
};

const along = (height: number, sway: number, turns: number) => (way: number) => ({
  transform: [
    { translateY: -40 + way * (height + 80) },
    { translateX: Math.sin(way * 3 * Math.PI) * sway },
    { rotateZ: `${way * turns * 0.4}deg` },
    { rotateX: `${way * turns * 2}deg` },
  ],
});

/** Paper that falls over the whole page for as long as it is open. */
export const Confetti = () => {
  const [pieces] = useState(() => Array.from({ length: MOST_PIECES }, (_, key) => createPiece(key)));
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const isMotionReduced = useReducedMotion();
  return (
    <View aria-hidden onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} style={styles.sky}>
      {!isMotionReduced &&
        pieces.slice(0, (width * height) / ROOM).map(({ key, duration, headStart, sway, turns, look }) => {
          const at = along(height, sway, turns);
          return (
            <Animated.View
              key={key}
              style={[
                styles.piece,
                look,
                {
                  animationName: {
                    '0%': at(0),
                    '17%': at(1 / 6),
                    '50%': at(0.5),
                    '83%': at(5 / 6),
                    '100%': at(1),
                  },
                  animationDuration: duration,
                  animationDelay: -headStart,
                  animationIterationCount: 'infinite',
                  animationTimingFunction: 'linear',
                },
              ]}
            />
          );
        })}
    </View>
  );
};

const styles = css.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0 },
});
