import { setStringAsync } from 'expo-clipboard';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

/** Copies its text on a press. */
export const TouchCopyable = ({ text, onPress, ...touchable }: TouchableOpacityProps & { text: string }) => (
  <TouchableOpacity
    accessibilityRole="button"
    {...touchable}
    onPress={(event) => {
      void setStringAsync(text);
      onPress?.(event);
    }}
  />
);
