import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { SellerBadge } from '@/appComponents/badges/SellerBadge';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';

export const FollowerRow = memo(({ follower }: { follower: Profile }) => {
  const { rpx } = useResponsiveContext();
  const { avatar, storeFrontName, username } = follower;
  return (
    <View style={[styles.row, { gap: rpx(10), paddingVertical: rpx(10), paddingHorizontal: rpx(5) }]}>
      <WiredAvatar
        avatar={avatar}
        size={rpx(30)}
        type={storeFrontName ? 'live' : undefined}
        fallback={<DefaultAvatar profile={follower} />}
      />
      <View style={styles.names}>
        <View style={styles.line}>
          <Typography.ButtonText numberOfLines={1} style={styles.name}>
            {screenNameOrNicknameWithInitial(follower)}
          </Typography.ButtonText>
          <SellerBadge profile={follower} text="Seller" style={styles.seller} />
        </View>
        {username && (
          <Typography.Text size={rpx(11)} lineHeight={rpx(14)} color={Colors.Gray3} numberOfLines={1}>
            @{username}
          </Typography.Text>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  seller: {
    marginLeft: 5,
    fontFamily: 'Montserrat-Bold',
    fontSize: 10,
    lineHeight: 12,
    color: '#00cea3',
  },
});
