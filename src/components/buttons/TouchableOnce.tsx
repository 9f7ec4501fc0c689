import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { ignoreSecondPress } from '@/components/actions/ignoreSecondPress';
import { usePersistFn } from '@/services/async/usePersistFn';

interface TouchableOnceProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void;
}

/** For buttons that act, such as "Confirm". Steppers and likes need every press: use `TouchableOpacity` for them. */
export const TouchableOnce = ({ onPress, ...touchable }: TouchableOnceProps) => {
  const press = usePersistFn(() => onPress?.(), { decorator: ignoreSecondPress });
  return <TouchableOpacity accessibilityRole="button" {...touchable} onPress={onPress && press} />;
};
