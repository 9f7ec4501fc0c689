import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { copyText } from '@/services/sharing/copyText';

export const TouchCopyable = ({ text, onPress, ...touchable }: TouchableOpacityProps & { text: string }) => (
  <TouchableOpacity
    accessibilityRole="button"
    {...touchable}
    onPress={(event) => {
      copyText(text).catch(onErrorAlert);
      onPress?.(event);
    }}
  />
);
