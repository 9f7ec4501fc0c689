import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { interpolateColor, useDerivedValue } from 'react-native-reanimated';
import { CircleCountDown } from '@/components/countdown/CircleCountDown';
import { CountDownText } from '@/components/countdown/CountDownText';
import type { DateTimeTimer } from '@/components/countdown/countDownTimerSettings';
import { getDuration } from '@/components/countdown/getDuration';
import { InnerView } from '@/components/countdown/InnerView';
import { mockDateTimetimer } from '@/components/countdown/mockDateTimetimer';
import { RectangleCountDownContainer } from '@/components/countdown/RectangleCountDownContainer';
import { useCountDown } from '@/components/countdown/useCountDown';
import { useRemainingTime } from '@/components/countdown/useRemainingTime';
import { Typography } from '@/components/look/Typography';
import { timeStampFromDate } from '@/services/cloud';
import { KitGroup } from './KitGroup';

const timerOf = (seconds: number): DateTimeTimer => ({
  createdAt: timeStampFromDate(new Date()),
  maxDate: timeStampFromDate(new Date(Date.now() + seconds * 1000)),
});

const Timer = ({ title, timer }: { title: string; timer: DateTimeTimer }) => {
  const [remaining, settings] = useCountDown({ dateTimetimer: timer });
  const seconds = useRemainingTime(remaining);
  const bgColor = useDerivedValue(() =>
    interpolateColor(remaining.get(), [0, 15], ['rgba(120, 20, 60, 0.9)', 'rgba(0, 0, 0, 0.8)']),
  );
  return (
    <KitGroup title={title}>
      <RectangleCountDownContainer borderWidth={1} bgColor={bgColor}>
        <InnerView remainingTimeInSeconds={remaining} timerSettings={settings} padding={4} borderWidth={1} />
      </RectangleCountDownContainer>
      <CircleCountDown remainingTimeInSeconds={remaining} timerSettings={settings} />
      <CircleCountDown
        remainingTimeInSeconds={remaining}
        timerSettings={settings}
        size={96}
        circleWidth={8}
        padding={3}
        borderWidth={1}
        bgColor={bgColor}
      />
      <CircleCountDown remainingTimeInSeconds={remaining} timerSettings={settings} mode="icon" />
      <View style={styles.box}>
        <CountDownText
          duration={getDuration(seconds)}
          timeTextStyle={styles.digits}
          copyTextStyle={styles.units}
        />
      </View>
    </KitGroup>
  );
};

const lengths = [75, 12, 2 * 3600 + 300, 86_400 + 5 * 3600 + 1830];

const Countdown = () => {
  const [timers, setTimers] = useState(() => lengths.map(timerOf));
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Pressable onPress={() => setTimers(lengths.map(timerOf))}>
        <Typography.Title level={4}>Start again</Typography.Title>
      </Pressable>
      {timers.map((timer, index) => (
        <Timer key={lengths[index]} title={`${lengths[index]} seconds`} timer={timer} />
      ))}
      <Timer title={mockDateTimetimer.name} timer={mockDateTimetimer} />
    </ScrollView>
  );
};
export default Countdown;

const styles = StyleSheet.create({
  page: { padding: 24, gap: 32 },
  box: { width: 200, height: 90, borderRadius: 14, backgroundColor: '#1c1c1e' },
  digits: { fontSize: 26, lineHeight: 32 },
  units: { fontSize: 9, lineHeight: 12 },
});
