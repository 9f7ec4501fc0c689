import { useEffect, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { CircleCountDown } from '@/components/countdown/CircleCountDown';
import type { CountDownTimerSettings } from '@/components/countdown/countDownTimerSettings';
import { InnerView } from '@/components/countdown/InnerView';
import { RectangleCountDownContainer } from '@/components/countdown/RectangleCountDownContainer';

/** How long the name is shown, in ms. */
const SHRINKS_AFTER = 5000;

interface RectangleCountDownProps {
  title: string;
  timerSettings: CountDownTimerSettings;
  remainingTimeInSeconds: SharedValue<number>;
  size: { width: number; height: number };
  padding?: number;
  borderWidth?: number;
  circleWidth?: number;
  onPress?: () => void;
}

/** A countdown with its name, which soon shrinks to a ring. A press on the ring changes between the two. */
export const RectangleCountDown = ({
  title,
  timerSettings,
  remainingTimeInSeconds,
  onPress,
  ...look
}: RectangleCountDownProps) => {
  const [isRing, setIsRing] = useState(false);
  const toggle = () => setIsRing((was) => !was);
  useEffect(() => {
    const timer = setTimeout(() => setIsRing((was) => !was), SHRINKS_AFTER);
    return () => clearTimeout(timer);
  }, []);
  const time = { timerSettings, remainingTimeInSeconds };
  if (isRing)
    return (
      <TouchableOpacity accessibilityRole="button" aria-label={title} onPress={toggle}>
        <CircleCountDown {...time} {...look} size={Math.min(look.size.width, look.size.height)} mode="text" />
      </TouchableOpacity>
    );
  return (
    <RectangleCountDownContainer {...look}>
      <InnerView {...time} {...look} title={title} textOnPress={onPress} onPress={toggle} />
    </RectangleCountDownContainer>
  );
};
