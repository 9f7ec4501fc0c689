import { useEffect, useRef } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { clockTiming } from '@/components/countdown/clockTiming';
import { usePersistFn } from '@/services/async/usePersistFn';
import { StartLiveShoppingButton, type StartLiveShoppingButtonProps } from './StartLiveShoppingButton';

const TIME_TO_PRESS = 8000;

/** Presses itself after `TIME_TO_PRESS` if the user doesn't. */
export const WiredStartLiveShoppingButton = ({
  onPress,
  ...look
}: Omit<StartLiveShoppingButtonProps, 'progress'>) => {
  const progress = useSharedValue(0);
  const isPressed = useRef(false);
  const press = usePersistFn(() => {
    if (isPressed.current) return;
    isPressed.current = true;
    onPress();
  });
  useEffect(() => {
    progress.value = withTiming(1, clockTiming({ duration: TIME_TO_PRESS }));
    const timer = setTimeout(press, TIME_TO_PRESS);
    return () => clearTimeout(timer);
  }, [progress, press]);
  return <StartLiveShoppingButton {...look} onPress={press} progress={progress} />;
};
