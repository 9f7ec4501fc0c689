import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Duration } from './getDuration';
import { lastSecondsColor } from './lastSecondsColor';
import { lessThanXSecondsRemaining } from './lessThanXSecondsRemaining';

interface CountDownTextProps {
  duration?: Duration;
  title?: string;
  style?: StyleProp<ViewStyle>;
  timeTextStyle?: StyleProp<TextStyle>;
  /** For the names of the units, such as "MIN". */
  copyTextStyle?: StyleProp<TextStyle>;
}

const separator = ':';
type Cell = [value: number | undefined, unit: 'DAY' | 'HRS' | 'MIN' | 'SEC'];

const cellsOf = (duration: Duration | undefined): Cell[] => {
  if (!duration) return [[undefined, 'SEC']];
  const { daysRound, hoursRound, minutesRound, secondsRound } = duration;
  const hours: Cell = [hoursRound, 'HRS'];
  const minutes: Cell = [minutesRound, 'MIN'];
  const seconds: Cell = [secondsRound, 'SEC'];
  if (daysRound) return [[daysRound, 'DAY'], hours, minutes];
  if (hoursRound) return [hours, minutes, seconds];
  return minutesRound ? [minutes, seconds] : [seconds];
};

const titleOf = (duration: Duration | undefined) => {
  if (duration?.daysRound) return 'Days';
  if (duration?.hoursRound) return 'Hours';
  if (duration?.minutesRound) return 'Minutes';
  return duration && lessThanXSecondsRemaining({ duration })
    ? `Last ${duration.secondsRound} Seconds`
    : 'Seconds';
};

/** The time left in numbers with their units, under a title. */
export const CountDownText = ({
  duration,
  title,
  style,
  timeTextStyle,
  copyTextStyle,
}: CountDownTextProps) => {
  const { rpx } = useResponsiveContext();
  const digits = {
    medium: true,
    size: rpx(13),
    lineHeight: rpx(16),
    mb: rpx(3),
    color: lessThanXSecondsRemaining({ duration }) ? lastSecondsColor : Colors.White,
    style: [styles.digits, timeTextStyle],
  };
  return (
    <View style={[styles.column, style]}>
      <View style={styles.title}>
        <Typography.Text
          medium
          align="center"
          numberOfLines={1}
          size={rpx(10)}
          lineHeight={rpx(12)}
          color={Colors.White}
        >
          {title || titleOf(duration)}
        </Typography.Text>
      </View>
      <View style={styles.cells}>
        {cellsOf(duration).map(([value, unit], index) => (
          <Fragment key={unit}>
            {index > 0 && <Typography.Text {...digits}>{separator}</Typography.Text>}
            <View style={styles.cell}>
              <Typography.Text {...digits}>{value?.toString()}</Typography.Text>
              <Typography.Text
                medium
                size={rpx(5)}
                lineHeight={rpx(7)}
                color={Colors.White}
                style={copyTextStyle}
              >
                {unit}
              </Typography.Text>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 2, maxWidth: '100%', paddingHorizontal: 6, justifyContent: 'center' },
  cells: {
    flex: 3,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-evenly',
  },
  cell: { alignItems: 'center' },
  digits: { fontVariant: ['tabular-nums'] },
});
