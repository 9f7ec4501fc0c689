import { StyleSheet, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { getSharingPreviewAttributes } from './getSharingPreviewAttributes';

export const ShareTargetPreview = ({ sharingTarget }: { sharingTarget: SharingTarget }) => {
  const { rpx } = useResponsiveContext();
  const { avatar, title1, title2, suffix } = getSharingPreviewAttributes(sharingTarget);
  const name = title1 === title2 ? undefined : title2;
  const line = { size: rpx(14), lineHeight: rpx(22), color: '#000', numberOfLines: 1 };
  return (
    <View style={[styles.row, { gap: rpx(10) }]}>
      <WiredAvatar shape="square" avatar={avatar} size={rpx(44)} avatarFallbackToAppLogo />
      <View style={styles.titles}>
        <Typography.Text bold {...line}>
          {title1}
        </Typography.Text>
        {(name || suffix) && (
          <Typography.Text bold {...line}>
            {name && `${name} `}
            {suffix && (
              <Typography.Text semiBold size={rpx(11)} lineHeight={rpx(22)} color={Colors.Tiel}>
                {suffix}
              </Typography.Text>
            )}
          </Typography.Text>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 18 },
  titles: { flex: 1 },
});
