import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { CheckBox } from '@/components/forms/CheckBox';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface GuestCheckoutSignUpCheckCellProps extends Omit<TouchableOpacityProps, 'onPress'> {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** Offers a guest a full account after the purchase. */
export const GuestCheckoutSignUpCheckCell = ({
  checked,
  onChange,
  style,
  ...area
}: GuestCheckoutSignUpCheckCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={checked}
      {...area}
      onPress={() => onChange(!checked)}
      style={[styles.row, { gap: rpx(10), paddingVertical: rpx(6) }, style]}
    >
      <CheckBox isTicked={checked} />
      <Typography.Text medium size={rpx(12)} lineHeight={rpx(18)} color={Colors.Black} style={styles.words}>
        I want to sign up for a Zezozoredaz account.
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  words: { flexShrink: 1 },
});
