import { useEffect, useState } from 'react';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Returns the remaining seconds. Even a `ttl` of 0 takes one second. */
const useTickTtl = (ttl: number, onEnd: () => void, isStarted = false) => {
  const [remaining, setRemaining] = useState(ttl);
  const end = usePersistFn(onEnd);
  useEffect(() => {
    if (!isStarted) return;
    let counter = ttl;
    const timer = setInterval(() => {
      counter -= 1;
      setRemaining(Math.max(counter, 0));
      if (counter > 0) return;
      clearInterval(timer);
      end();
    }, 1000);
    return () => clearInterval(timer);
  }, [ttl, isStarted, end]);
  return remaining;
};

interface TtlButtonProps {
  title: string;
  /** Length of the countdown, in seconds. */
  ttl: number;
  startTick: boolean;
  tickEnded: boolean;
  disabled: boolean;
  /** True if the button is only text, because a more important one is above it. */
  plain: boolean;
  onEnd: () => void;
  onPress: () => void;
}

export const TtlButton = ({
  title,
  ttl,
  startTick,
  tickEnded,
  disabled,
  plain,
  onEnd,
  onPress,
}: TtlButtonProps) => {
  const { rpx } = useResponsiveContext();
  const remaining = useTickTtl(ttl, onEnd, startTick);
  const look = plain
    ? { height: rpx(24) }
    : { height: rpx(48), borderRadius: rpx(24), backgroundColor: disabled ? Colors.Gray3 : Colors.Gray1 };
  const color = plain ? (disabled ? Colors.Gray3 : Colors.Gray2) : Colors.White;
  return (
    <Center.Touchable accessibilityRole="button" disabled={disabled} onPress={onPress} style={look}>
      <Typography.Label bold size={rpx(12)} color={color} opacity={plain && disabled ? 0.5 : 1}>
        {title}
        {startTick && remaining > 0 && !tickEnded && ` (${remaining}s)`}
      </Typography.Label>
    </Center.Touchable>
  );
};
