import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface BecomeASellerButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const BecomeASellerButton = ({ onPress, style }: BecomeASellerButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={10}
      onPress={onPress}
      style={[styles.pill, { height: rpx(24), paddingHorizontal: rpx(10) }, style]}
    >
      <Typography.Text bold size={rpx(10)} color={Colors.White}>
        Become a Seller
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  pill: { alignItems: 'center', justifyContent: 'center', borderRadius: 50, backgroundColor: Colors.Purple },
});
