import type { ComponentType, PropsWithChildren } from 'react';
import { type LayoutChangeEvent, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { TabIconProps } from '@/components/navigation/bottomTabs/TabItemTrait';

type BottomTabItemProps = PropsWithChildren<{
  title?: string;
  Icon: ComponentType<TabIconProps>;
  active: boolean;
  style?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  onIconLayout?: (event: LayoutChangeEvent) => void;
  onPress?: () => void;
}>;

export const BottomTabItem = ({
  title,
  Icon,
  active,
  children,
  style,
  onLayout,
  onIconLayout,
  onPress,
}: BottomTabItemProps) => {
  const { rpx } = useResponsiveContext();
  const color = active ? Colors.Lime : Colors.Gray5;
  return (
    <Pressable
      role="tab"
      aria-selected={active}
      aria-label={title ?? 'Profile'}
      onPress={onPress}
      onLayout={onLayout}
      style={[styles.item, { borderTopWidth: rpx(4), borderTopColor: active ? Colors.Lime : '#000' }, style]}
    >
      <Icon color={color} active={active} onLayout={onIconLayout} />
      {active && title && (
        <Typography.Text
          semiBold
          numberOfLines={1}
          color={color}
          size={rpx(12)}
          lineHeight={rpx(16)}
          mt={rpx(2)}
        >
          {title}
        </Typography.Text>
      )}
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({ item: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
