import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { ignoreSecondPress } from '@/components/actions/ignoreSecondPress';
import { usePersistFn } from '@/services/async/usePersistFn';

interface TouchableOnceProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void;
}

/**
 * For buttons such as "Confirm": presses that queued up while the phone app was busy count only once. Steppers and
 * likes need every press: use `TouchableOpacity` for them.
 */
export const TouchableOnce = ({ onPress, ...touchable }: TouchableOnceProps) => {
  const press = usePersistFn(() => onPress?.(), { decorator: ignoreSecondPress });
  return <TouchableOpacity accessibilityRole="button" {...touchable} onPress={onPress && press} />;
};
