import { PlatformPressable } from '@react-navigation/elements';
import { StyleSheet, Text } from 'react-native';
import { FontFamily } from '@/components/look/FontFamily';

interface HeaderButtonProps {
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  tintColor?: string;
}

export const HeaderButton = ({ title, onPress, disabled, tintColor = 'black' }: HeaderButtonProps) => (
  <PlatformPressable
    role="button"
    disabled={disabled}
    onPress={onPress && (() => onPress())}
    style={styles.button}
  >
    <Text numberOfLines={1} style={[styles.title, { color: tintColor }]}>
      {title}
    </Text>
  </PlatformPressable>
);

const styles = StyleSheet.create({
  button: { paddingVertical: 10, paddingHorizontal: 15 },
  title: { fontFamily: FontFamily.SemiBold, fontSize: 14 },
});
