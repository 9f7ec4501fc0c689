import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SafeHaptics } from '@/components/switches/SafeHaptics';
import { ActionButton } from '@/flows/showcase/auction/ActionButton';

interface KeypadButtonProps {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

export const KeypadRow = ({ children }: PropsWithChildren) => <View style={styles.row}>{children}</View>;

export const KeypadButton = memo(({ text, disabled, onPress }: KeypadButtonProps) => (
  <ActionButton disabled={disabled} onPress={onPress} style={styles.key}>
    <Typography.Text
      bold
      size={16}
      lineHeight={22}
      color={disabled ? 'rgba(255, 255, 255, 0.2)' : Colors.White}
    >
      {text}
    </Typography.Text>
  </ActionButton>
));

interface KeypadDigitProps {
  digit: number;
  disabled: boolean;
  onDigit: (digit: number) => void;
}

export const KeypadDigit = memo(({ digit, disabled, onDigit }: KeypadDigitProps) => (
  <KeypadButton
    text={String(digit)}
    disabled={disabled}
    onPress={() => {
      onDigit(digit);
      SafeHaptics.selection();
    }}
  />
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 5, marginBottom: 5 },
  key: { flex: 1 },
});
