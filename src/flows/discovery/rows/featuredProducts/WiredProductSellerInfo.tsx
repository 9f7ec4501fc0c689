import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useUserProfile } from '@/services/session/useUserProfile';
import { useDiscoveryFeaturedProductsMetrics } from './useDiscoveryFeaturedProductsMetrics';

/** The seller of a featured product, with a link to their profile. */
export const WiredProductSellerInfo = memo(({ sellerId }: { sellerId: string }) => {
  const { rpx } = useResponsiveContext();
  const { sellerHeight } = useDiscoveryFeaturedProductsMetrics();
  const profile = useUserProfile(sellerId);
  const openUserProfile = useOpenUserProfile();
  const name = profile && screenNameOrNicknameWithInitial(profile);
  if (!name) return null;
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={`Profile of ${name}`}
      onPress={() => openUserProfile({ profile, scene: 'discovery_product_page' })}
      style={[styles.line, { height: sellerHeight, gap: rpx(5) }]}
    >
      <Avatar
        avatar={profile.avatar}
        size={rpx(20)}
        fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(8) }} />}
      />
      <Typography.Text
        semiBold
        numberOfLines={1}
        size={rpx(8)}
        lineHeight={rpx(18)}
        color={Colors.White}
        style={styles.name}
      >
        {name}
      </Typography.Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center' }, name: { flex: 1 } });
