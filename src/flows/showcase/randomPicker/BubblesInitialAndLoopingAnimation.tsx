import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import type { PickerUser } from '@/domain/show/showMessages';
import { BubbleMaskedAvatar } from './BubbleMaskedAvatar';

/** From the middle outwards: how many bubbles each ring holds, how large they are, and how far away. */
const rings = [
  { places: 1, size: 104, x: 0, y: 0, duration: 4000 },
  { places: 5, size: 80, x: 98, y: 112, duration: 9000 },
  { places: 9, size: 60, x: 138, y: 196, duration: -14_000 },
];
const STEPS = 12;

/** The keyframes of one turn around the ring. With a negative duration, the bubbles move the other way. */
const wayAround = ({ x, y, duration }: (typeof rings)[number], start: number) =>
  Object.fromEntries(
    Array.from({ length: STEPS + 1 }, (_, step) => {
      const angle = 2 * Math.PI * (start + (Math.sign(duration) * step) / STEPS);
      const wobble = 1 + 0.05 * Math.sin(4 * Math.PI * (step / STEPS));
      const place = [
        { translateX: Math.cos(angle) * x },
        { translateY: Math.sin(angle) * y },
        { scale: wobble },
      ];
      return [`${(100 * step) / STEPS}%`, { transform: place }];
    }),
  );
const fall = { from: { transform: [{ translateY: -620 }] }, to: { transform: [{ translateY: 0 }] } };

const place = (users: PickerUser[]) => {
  let first = 0;
  return rings.flatMap((ring) => {
    const here = users.slice(first, first + ring.places);
    first += ring.places;
    return here.map((user, index) => ({ user, ring, start: index / here.length }));
  });
};

/** The users fall in as bubbles and whirl around until somebody is picked. */
export const BubblesInitialAndLoopingAnimation = ({ users }: { users: PickerUser[] }) => {
  const isMotionReduced = useReducedMotion();
  return (
    <View aria-hidden pointerEvents="none" style={styles.cloud}>
      {place(users).map(({ user, ring, start }, index) => {
        const way = wayAround(ring, start);
        return (
          <Animated.View
            key={user.id}
            style={[
              styles.bubble,
              !isMotionReduced && {
                animationName: fall,
                animationDuration: 900,
                animationDelay: index * 70,
                animationFillMode: 'backwards',
                animationTimingFunction: 'ease-out',
              },
            ]}
          >
            <Animated.View
              style={
                isMotionReduced
                  ? way['0%']
                  : {
                      animationName: way,
                      animationDuration: Math.abs(ring.duration),
                      animationIterationCount: 'infinite',
                      animationTimingFunction: 'linear',
                    }
              }
            >
              <BubbleMaskedAvatar profile={user} size={ring.size} />
            </Animated.View>
          </Animated.View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  cloud: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  bubble: { position: 'absolute' },
});
