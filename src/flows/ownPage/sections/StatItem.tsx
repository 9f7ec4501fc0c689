import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface StatItemProps {
  title: string;
  num: number | string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const StatItem = ({ title, num, onPress, style }: StatItemProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.box, { borderRadius: rpx(8), padding: rpx(10), gap: rpx(2) }, style]}
    >
      <View style={styles.title}>
        <Typography.Label size={rpx(10)} lineHeight={rpx(14)} color={Colors.Gray8} numberOfLines={1}>
          {title}
        </Typography.Label>
        {onPress && <ChevronRightIcon size={rpx(9)} fill={Colors.Gray8} />}
      </View>
      <Typography.Text bold size={rpx(18)} lineHeight={rpx(24)} color={Colors.White} numberOfLines={1}>
        {String(num)}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: 'rgba(128, 128, 128, 0.25)' },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
