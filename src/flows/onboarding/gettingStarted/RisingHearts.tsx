import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';

const LIFE = 5200;
const colors = ['#FF5F8F', Colors.White, Colors.Purple, '#FF5F8F', Colors.LightPurple];
const hearts = Array.from({ length: 8 }, (_, key) => ({
  key,
  color: colors[key % colors.length],
  size: 18 + ((key * 7) % 5) * 4,
  sway: 6 + (key % 3) * 5,
  // The hearts rise on both sides of the headline, and start above the people's faces.
  side: key % 2 ? ({ left: '8%' } as const) : ({ right: '8%' } as const),
}));

const at = (way: number, sway: number, opacity: number, scale = 1) => ({
  opacity,
  transform: [
    { translateY: way * -230 },
    { translateX: Math.sin(way * 3 * Math.PI) * sway },
    { rotateZ: `${Math.sin(way * 4 * Math.PI) * 14}deg` },
    { scale },
  ],
});

/** The hearts that rise on the welcome page, as decoration. */
export const RisingHearts = () => {
  const isMotionReduced = useReducedMotion();
  return (
    <View aria-hidden style={styles.sky}>
      {!isMotionReduced &&
        hearts.map(({ key, color, size, sway, side }) => (
          <Animated.View
            key={key}
            style={[
              styles.heart,
              side,
              {
                animationName: {
                  '0%': at(0, sway, 0, 0.2),
                  '10%': at(0.1, sway, 1),
                  '30%': at(0.3, sway, 1),
                  '50%': at(0.5, sway, 1),
                  '70%': at(0.7, sway, 0.9),
                  '100%': at(1, sway, 0),
                },
                animationDuration: LIFE,
                animationDelay: (key / hearts.length) * -LIFE,
                animationIterationCount: 'infinite',
                animationTimingFunction: 'linear',
              },
            ]}
          >
            <Svg width={size} height={size} viewBox="-32 -32 64 64">
              <Path
                d="M0 26C-44-2-30-34-10-28C-4-26 0-20 0-16C0-20 4-26 10-28C30-34 44-2 0 26Z"
                fill={color}
              />
            </Svg>
          </Animated.View>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  heart: { position: 'absolute', top: '31%' },
});
