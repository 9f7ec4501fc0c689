import { TouchableOpacity } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ChatMenuItem, ChatMenuItemType } from './menuItems';

interface ChatMessageContextMenuItemProps extends ChatMenuItem {
  onPress: (type: ChatMenuItemType) => void;
}

export const ChatMessageContextMenuItem = ({
  type,
  title,
  icon: Icon,
  disabled,
  onPress,
}: ChatMessageContextMenuItemProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      disabled={disabled}
      onPress={() => onPress(type)}
      style={{ alignItems: 'center', paddingVertical: rpx(4), paddingHorizontal: rpx(9) }}
    >
      <Icon size={rpx(18)} fill={Colors.Gray5} opacity={disabled ? 0.5 : 1} />
      <Typography.Text semiBold size={rpx(9)} mt={rpx(2)} color={Colors.Gray5} opacity={disabled ? 0.35 : 1}>
        {title}
      </Typography.Text>
    </TouchableOpacity>
  );
};
