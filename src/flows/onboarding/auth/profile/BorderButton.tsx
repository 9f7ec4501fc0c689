import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface BorderButtonProps {
  title: string;
  loading?: boolean;
  onPress?: () => void;
}

export const BorderButton = ({ title, loading, onPress }: BorderButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={title}
      aria-busy={loading}
      onPress={() => onPress?.()}
      style={[
        styles.frame,
        {
          width: rpx(117),
          height: rpx(45),
          marginHorizontal: rpx(5),
          borderWidth: rpx(1),
        },
      ]}
    >
      {loading ? (
        <ActivityIndicator color={Colors.Gray3} />
      ) : (
        <Typography.Text semiBold size={rpx(12)} color={Colors.Black}>
          {title}
        </Typography.Text>
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', borderRadius: 8, borderColor: Colors.Gray3 },
});
