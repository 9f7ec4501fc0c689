import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface ButtonInputProps {
  value: string;
  /** If missing, the text is read-only. */
  onChange?: (text: string) => void;
  label: string;
  buttonText: string;
  onPressButton: () => void;
}

const ButtonInput = ({ value, onChange, label, buttonText, onPressButton }: ButtonInputProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { gap: rpx(10) }]}>
      <Input
        aria-label={label}
        value={value}
        onChangeText={onChange}
        editable={!!onChange}
        selectTextOnFocus
        style={styles.field}
        inputStyle={styles.text}
      />
      <Button title={buttonText} onPress={onPressButton} style={{ minWidth: rpx(90) }} />
    </View>
  );
};

export const ShareInput = ({ value, onShare }: { value: string; onShare: () => void }) => (
  <ButtonInput value={value} label="Referral link" buttonText="Share" onPressButton={onShare} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, minWidth: 0 },
  text: { opacity: 1 },
});
