import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface PlusButtonProps {
  title: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An outlined button, such as "Add new card". */
export const PlusButton = ({ title, onPress, style }: PlusButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, { height: rpx(44), borderRadius: rpx(8) }, style]}
    >
      <Typography.Text semiBold size={rpx(12)} color={Colors.Black}>
        {title}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.Black,
    backgroundColor: Colors.White,
  },
});
