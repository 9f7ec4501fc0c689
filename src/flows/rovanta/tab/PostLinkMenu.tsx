import type { StyleProp, ViewStyle } from 'react-native';
import { PostLinkStatus } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import { MoreIcon } from '@/components/icons/MoreIcon';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';

export interface PostLinkMenuProps
  extends Record<'onEdit' | 'onToggle' | 'onDelete', (postLink: PostLink) => void> {
  postLink: PostLink;
  style?: StyleProp<ViewStyle>;
}

export const PostLinkMenu = ({ postLink, onEdit, onToggle, onDelete, style }: PostLinkMenuProps) => {
  const { rpx } = useResponsiveContext();
  const side = rpx(26);
  return (
    <AppHoldItem
      presentOnPress
      hitSlop={10}
      menuSize={{ height: rpx(132) }}
      style={style}
      component={({ close }) => (
        <AppMenu>
          <AppMenu.Item isFirst title="Edit" onPress={() => close(() => onEdit(postLink))} />
          <AppMenu.Item
            title={postLink.status === PostLinkStatus.Published ? 'Unpublish' : 'Publish'}
            onPress={() => close(() => onToggle(postLink))}
          />
          <AppMenu.Item
            title="Delete"
            textStyle={{ color: Colors.Red }}
            onPress={() => close(() => onDelete(postLink))}
          />
        </AppMenu>
      )}
    >
      <Center
        aria-label="More"
        style={{ width: side, height: side, borderRadius: side / 2, backgroundColor: 'rgba(0, 0, 0, 0.7)' }}
      >
        <MoreIcon size={rpx(16)} fill={Colors.White} />
      </Center>
    </AppHoldItem>
  );
};
