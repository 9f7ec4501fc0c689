import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { IconProps } from '@/components/icons/useSvgProps';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

export const MUTED_RED = 'rgba(255, 100, 108, 0.7)';

interface ActionViewProps {
  icon: ComponentType<IconProps>;
  title: string;
  description: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ActionView = ({ icon: Icon, title, description, onPress, style }: ActionViewProps) => {
  const { rpx } = useResponsiveContext();
  const text = { align: 'center', color: MUTED_RED } as const;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={title}
      onPress={onPress}
      style={[styles.tile, { width: rpx(216), height: rpx(128), borderRadius: rpx(10), gap: rpx(4) }, style]}
    >
      <LinearGradient
        colors={['rgba(255, 255, 255, 0.35)', 'rgba(0, 0, 0, 0.15)']}
        style={{ width: rpx(50), height: rpx(50), borderRadius: rpx(25), padding: 1 }}
      >
        <View style={[styles.disc, { borderRadius: rpx(25) }]}>
          <Icon size={rpx(24)} fill="#f5222d" />
        </View>
      </LinearGradient>
      <Typography.Text {...text} semiBold size={rpx(10)} lineHeight={rpx(15)}>
        {title}
      </Typography.Text>
      <Typography.Text {...text} semiBold size={rpx(8)} lineHeight={rpx(12)}>
        {description}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#f5222d',
  },
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
});
