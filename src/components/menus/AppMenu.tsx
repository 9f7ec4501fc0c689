import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';

interface AppMenuItemProps {
  title?: string;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
  /** The first row of a menu has no line above it. */
  isFirst?: boolean;
  /** If set, the row is a radio button, and this is its state. */
  checked?: boolean;
  /** Makes the row as high as its content. */
  noDefaultHeight?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Shown instead of the title. */
  children?: ReactNode;
}

const Item = ({
  title,
  onPress,
  textStyle,
  isFirst,
  checked,
  noDefaultHeight,
  contentContainerStyle,
  children,
}: AppMenuItemProps) => {
  const { rpx } = useResponsiveContext();
  const isDark = useIsDarkMode();
  const [isHovered, setIsHovered] = useState(false);
  return (
    <Pressable
      role={checked === undefined ? 'menuitem' : 'radio'}
      aria-checked={checked}
      aria-label={title}
      onPress={onPress}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      style={({ pressed }) => [
        styles.item,
        { paddingHorizontal: rpx(14), borderTopColor: isDark ? '#ffffff1f' : '#00000014' },
        !noDefaultHeight && { height: rpx(44) },
        isFirst && styles.first,
        (pressed || isHovered) && { backgroundColor: isDark ? '#ffffff1a' : '#0000000d' },
        contentContainerStyle,
      ]}
    >
      {children ?? (
        <Typography.Text semiBold size={rpx(13)} style={textStyle}>
          {title}
        </Typography.Text>
      )}
    </Pressable>
  );
};

/** The panel of a menu, and its rows. */
export const AppMenu = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[styles.menu, { backgroundColor: useIsDarkMode() ? '#262626' : '#fff' }, style]}>
    <View style={styles.rows}>{children}</View>
  </View>
);
AppMenu.Item = Item;

const styles = StyleSheet.create({
  menu: {
    minWidth: 114,
    borderRadius: 12,
    overflow: 'hidden',
    boxShadow: '0px 8px 32px rgba(0, 0, 0, 0.35)',
  },
  // Moves the line above the first row out of the panel, which clips it.
  rows: { marginTop: -1 },
  item: { borderTopWidth: 1, flexDirection: 'row', alignItems: 'center' },
  first: { borderTopColor: 'transparent' },
});
