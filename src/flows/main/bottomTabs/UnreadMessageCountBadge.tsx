import { Suspense } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useUnreadMessageCount } from '@/appComponents/chat/useUnreadMessageCount';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { TabRenderInfo } from '@/components/navigation/bottomTabs/TabItemTrait';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

interface UnreadMessageCountBadgeProps {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Places the badge at the icon's top right corner; without it the caller places it. */
  renderInfo?: TabRenderInfo;
  offsetX?: number;
  offsetY?: number;
}

const placeAtIcon = (
  { rpx, iconLayout, itemLayout }: TabRenderInfo,
  offsetX: number,
  offsetY: number,
): ViewStyle => {
  const overlap = rpx(6);
  if (!iconLayout || !itemLayout) return { position: 'absolute', left: -9999, bottom: -9999 };
  return {
    position: 'absolute',
    left: iconLayout.x + iconLayout.width - overlap + offsetX,
    bottom: itemLayout.height - iconLayout.y - overlap + offsetY,
  };
};

const Badge = ({
  uid,
  style,
  textStyle,
  renderInfo,
  offsetX = 0,
  offsetY = 0,
}: UnreadMessageCountBadgeProps & { uid: string }) => {
  const { rpx } = useResponsiveContext();
  const { count } = useUnreadMessageCount(uid);
  if (count === 0) return null;
  const pill: ViewStyle = {
    alignItems: 'center',
    justifyContent: 'center',
    height: rpx(18),
    minWidth: rpx(18),
    paddingHorizontal: rpx(6),
    borderRadius: 1000,
    backgroundColor: Colors.Lime,
  };
  return (
    <View style={[pill, renderInfo && placeAtIcon(renderInfo, offsetX, offsetY), style]}>
      <Typography.Text semiBold size={rpx(9)} lineHeight={rpx(16)} color="#000" style={textStyle}>
        {count}
      </Typography.Text>
    </View>
  );
};

const BadgeOfCurrentUser = (props: UnreadMessageCountBadgeProps) => {
  const uid = useCurrentUserId();
  return uid && <Badge key={uid} uid={uid} {...props} />;
};

export const UnreadMessageCountBadge = (props: UnreadMessageCountBadgeProps) => (
  <Suspense>
    <BadgeOfCurrentUser {...props} />
  </Suspense>
);
