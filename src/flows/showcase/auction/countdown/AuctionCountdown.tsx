import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import Svg, { Circle, Defs, Stop, LinearGradient as SvgGradient } from 'react-native-svg';
import { KesImage } from '@/components/images/KesImage';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import { FontFamily } from '@/components/look/FontFamily';
import type { AuctionTimerSettings } from '@/domain/auction/auctionTimer';
import { arcShare, FLASHING_START } from '@/domain/auction/countdownRing';
import { useAuctionLinearGradient } from '@/flows/showcase/auction/button/useAuctionLinearGradient';
import { useFlashing } from './useFlashing';
import { useNewBid } from './useNewBid';

interface AuctionCountdownProps {
  timerSettings: AuctionTimerSettings;
  remainingTimeInSeconds: Readonly<SharedValue<number>>;
  imageUrl?: string;
  /** The price of the leading bid; 0 before the first one. */
  bidPrice?: number;
  size?: number;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const PADDING = 2;
const CIRCLE_WIDTH = 2;
/** In points. The arc moves in steps that are just visible, because each move costs browsers a layout. */
const ARC_STEP = 0.5;
const digits = Array.from({ length: FLASHING_START }, (_, i) => FLASHING_START - i);

interface ArcProps extends Pick<AuctionCountdownProps, 'timerSettings' | 'remainingTimeInSeconds'> {
  size: number;
}

const Arc = ({ timerSettings, remainingTimeInSeconds, size }: ArcProps) => {
  const [id, paint] = useUniqueSvgElementId();
  const radius = size / 2 - PADDING - CIRCLE_WIDTH / 2;
  const circumference = 2 * Math.PI * radius;
  const { durationInSeconds, countdownThresholdInSeconds } = timerSettings;
  const length = useDerivedValue(() => {
    const share = arcShare(remainingTimeInSeconds.value, { durationInSeconds, countdownThresholdInSeconds });
    return Math.min(Math.ceil((share * circumference) / ARC_STEP) * ARC_STEP, circumference);
  });
  const drained = useAnimatedProps(() => ({
    strokeDashoffset: circumference - length.value,
    // With a length of 0, the round line cap would leave a dot.
    strokeOpacity: length.value ? 1 : 0,
  }));
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none" style={styles.arc}>
      <Defs>
        <SvgGradient id={id}>
          <Stop offset="0%" stopColor="#FC3440" />
          <Stop offset="100%" stopColor="#E462EB" />
        </SvgGradient>
      </Defs>
      <AnimatedCircle
        cx={size / 2}
        cy={size / 2}
        r={radius}
        stroke={paint}
        strokeWidth={CIRCLE_WIDTH}
        strokeLinecap="round"
        strokeDasharray={circumference}
        animatedProps={drained}
      />
    </Svg>
  );
};

/** The auction's remaining time, as a ring around the leading bidder's avatar. */
export const AuctionCountdown = memo(
  ({
    timerSettings,
    remainingTimeInSeconds,
    imageUrl = '',
    bidPrice = 0,
    size = 50,
  }: AuctionCountdownProps) => {
    const gradient = useAuctionLinearGradient();
    const avatarScale = useDerivedValue(() => {
      const ring = remainingTimeInSeconds.value > 0 ? 2 * CIRCLE_WIDTH : 0;
      return (size - 4 * PADDING - ring) / size;
    });
    const flashing = useFlashing(remainingTimeInSeconds, size);
    const newBid = useNewBid({
      avatarUrl: imageUrl,
      bidPrice,
      size,
      avatarScale,
      flashing: flashing.second,
    });
    const scaled = useAnimatedStyle(() => ({ transform: [{ scale: avatarScale.value }] }));
    const round = { width: size, height: size, borderRadius: size / 2 };
    // In browsers a gradient ignores animated styles, so the view around it is animated.
    const disc = <LinearGradient {...gradient} style={round} />;
    const picture = { width: 2 * size, height: 2 * size };
    return (
      <View pointerEvents="none" style={{ width: size, height: size }}>
        <View style={[styles.layer, round, styles.background]} />
        <Animated.View style={[styles.layer, round, styles.avatar, scaled]}>
          <KesImage uri={newBid.underneath} resizeTo={picture} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <Animated.View style={[styles.layer, round, styles.avatar, newBid.dropping]}>
          <KesImage uri={newBid.onTop} resizeTo={picture} style={StyleSheet.absoluteFill} />
        </Animated.View>
        <Arc timerSettings={timerSettings} remainingTimeInSeconds={remainingTimeInSeconds} size={size} />
        <Animated.View style={[styles.layer, round, flashing.overlay]}>
          <Animated.View style={[styles.layer, flashing.pulse]}>{disc}</Animated.View>
          <View style={[styles.layer, round, styles.window]}>
            <Animated.View style={[styles.digits, flashing.digits]}>
              {digits.map((digit) => (
                <Animated.Text
                  key={digit}
                  style={[styles.digit, { width: size, lineHeight: size, fontSize: Math.round(0.4 * size) }]}
                >
                  {digit}
                </Animated.Text>
              ))}
            </Animated.View>
          </View>
        </Animated.View>
        <Animated.View style={[styles.layer, newBid.rippling]}>{disc}</Animated.View>
        <Animated.View style={[styles.rise, { left: -size, right: -size }, newBid.floating]}>
          <Animated.Text style={[styles.riseText, { fontSize: Math.max(12, size / 10) }]}>
            {newBid.rise}
          </Animated.Text>
        </Animated.View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0 },
  background: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  avatar: { overflow: 'hidden', backgroundColor: '#555' },
  arc: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  window: { overflow: 'hidden' },
  digits: { flexDirection: 'row' },
  digit: { flexShrink: 0, textAlign: 'center', fontFamily: FontFamily.Bold, color: '#333' },
  rise: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  riseText: { textAlign: 'center', fontFamily: FontFamily.Medium, color: '#fff' },
});
