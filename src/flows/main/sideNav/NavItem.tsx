import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { iconOnlyScale } from './iconOnlyScale';

interface NavItemProps {
  text: string;
  icon: (look: { color: string; active: boolean }) => ReactNode;
  onPress: () => void;
  active?: boolean;
  /** True in the collapsed column, which has no room for the text. */
  iconOnly: boolean;
  badge?: ReactNode;
  /** "tab" for the main pages, "link" for entries that open something over them. */
  role?: 'tab' | 'link';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const NavItem = ({
  text,
  icon,
  onPress,
  active = false,
  iconOnly,
  badge,
  role = 'link',
  style,
  textStyle,
}: NavItemProps) => {
  const { rpx } = useAppLayoutContext();
  const scale = iconOnlyScale(iconOnly);
  const color = active ? Colors.Lime : Colors.Gray5;
  return (
    <TouchableOpacity
      role={role}
      aria-label={text}
      aria-selected={role === 'tab' ? active : undefined}
      onPress={onPress}
      style={[styles.row, iconOnly && styles.centred, { height: rpx(44) * scale }, style]}
    >
      <View style={[styles.icon, { width: rpx(32) * scale }]}>{icon({ color, active })}</View>
      {!iconOnly && (
        <Typography.Text
          bold={active}
          semiBold={!active}
          numberOfLines={1}
          color={color}
          ml={rpx(8)}
          style={textStyle}
        >
          {text}
        </Typography.Text>
      )}
      {badge}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  icon: { alignItems: 'center' },
});
