import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import { PostLinkStatus } from '@/api/enums/postLinks';
import { CheckedFillIcon } from '@/components/icons/checkIcons';
import { drawIcon } from '@/components/icons/drawIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

const InfoCircleFillIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Black,
  shapes: (color) => (
    <Path
      d="M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm0 4.2a1.5 1.5 0 1 0 0 3 1.5 1.5 0 0 0 0-3Zm-1.2 5.6v4.8a1.2 1.2 0 0 0 2.4 0v-4.8a1.2 1.2 0 0 0-2.4 0Z"
      fill={color}
      fillRule="evenodd"
    />
  ),
});

export const StatusBadge = ({ status }: { status?: PostLinkStatus }) => {
  const { rpx } = useResponsiveContext();
  const [Icon, color] =
    status === PostLinkStatus.Published
      ? [CheckedFillIcon, Colors.Lime]
      : [InfoCircleFillIcon, Colors.Orange];
  return (
    <View
      style={[
        styles.badge,
        { height: rpx(26), borderRadius: rpx(13), gap: rpx(4), paddingLeft: rpx(5), paddingRight: rpx(10) },
      ]}
    >
      <Icon size={rpx(17)} fill={color} />
      <Typography.Text semiBold size={rpx(11)} color={color}>
        {status ? status.charAt(0).toUpperCase() + status.slice(1) : 'Inactive'}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    pointerEvents: 'none',
  },
});
