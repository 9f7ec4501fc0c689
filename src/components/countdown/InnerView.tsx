import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { CircleCountDown } from './CircleCountDown';
import { CountDownText } from './CountDownText';
import type { CountDownTimerSettings } from './countDownTimerSettings';
import { getDuration } from './getDuration';
import { useCountDownDefaultSize } from './useCountDownDefaultSize';
import { useRemainingTime } from './useRemainingTime';

interface InnerViewProps {
  remainingTimeInSeconds: SharedValue<number>;
  timerSettings: CountDownTimerSettings;
  size?: { width: number; height: number };
  title?: string;
  textOnPress?: () => void;
  /** Called when the ring is pressed. */
  onPress?: () => void;
  circleWidth?: number;
  padding?: number;
  borderWidth?: number;
}

/** The labelled time beside a small ring. */
export const InnerView = ({
  remainingTimeInSeconds,
  timerSettings,
  size,
  title,
  textOnPress,
  onPress,
  circleWidth,
  padding = 0,
  borderWidth = 0,
}: InnerViewProps) => {
  const defaultSize = useCountDownDefaultSize();
  const { width, height } = size ?? defaultSize;
  const duration = getDuration(Math.max(useRemainingTime(remainingTimeInSeconds), 0));
  return (
    <View style={styles.row}>
      <TouchableOpacity onPress={textOnPress} disabled={!textOnPress} style={styles.text}>
        <CountDownText duration={duration} title={title} />
      </TouchableOpacity>
      <TouchableOpacity onPress={onPress} disabled={!onPress}>
        <CircleCountDown
          remainingTimeInSeconds={remainingTimeInSeconds}
          timerSettings={timerSettings}
          circleWidth={circleWidth}
          size={Math.min(width, height) - 2 * padding - 2 * borderWidth}
          mode="icon"
        />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, alignSelf: 'stretch' },
});
