import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Duration } from './getDuration';
import { lastSecondsColor } from './lastSecondsColor';
import { lessThanXSecondsRemaining } from './lessThanXSecondsRemaining';
import { numberAutoSupplement } from './numberAutoSupplement';

/** The remaining time, short enough for a small ring: "1d" above "05:30", or only "05:03" or "45". */
const ringTexts = (duration: Duration | undefined) => {
  if (!duration) return { main: '0' };
  const { daysRound, hoursRound, minutesRound, secondsRound } = duration;
  const clock = (...units: number[]) => units.map((unit) => numberAutoSupplement(unit)).join(':');
  if (daysRound) return { prefix: `${daysRound}d`, main: clock(hoursRound, minutesRound) };
  if (hoursRound) return { prefix: `${hoursRound}h`, main: clock(minutesRound, secondsRound) };
  if (minutesRound) return { main: clock(minutesRound, secondsRound) };
  return { main: secondsRound ? clock(secondsRound) : '0' };
};

export const RingCountDownText = ({ duration }: { duration: Duration | undefined }) => {
  const { rpx } = useResponsiveContext();
  const { prefix, main } = ringTexts(duration);
  const isUnderMinute = lessThanXSecondsRemaining({ duration, seconds: 60 });
  const size = rpx(isUnderMinute ? 16 : prefix ? 7 : 10);
  return (
    <View style={styles.fill}>
      {prefix && (
        <Typography.Text medium size={rpx(10)} lineHeight={rpx(12)} color={Colors.White}>
          {prefix}
        </Typography.Text>
      )}
      <Typography.Text
        medium
        numberOfLines={1}
        size={size}
        lineHeight={size * 1.2}
        color={lessThanXSecondsRemaining({ duration }) ? lastSecondsColor : Colors.White}
        style={styles.digits}
      >
        {main}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  digits: { fontVariant: ['tabular-nums'] },
});
