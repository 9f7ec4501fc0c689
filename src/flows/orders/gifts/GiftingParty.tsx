import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SellerBadge } from '@/appComponents/badges/SellerBadge';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { GiftRole } from '@/domain/order/orderParties';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { kCardStyle, ListViewText } from '@/flows/orders/listView/ListView';

const labels: Record<GiftRole, string> = { sender: 'GIFT FROM', receiver: 'GIFT TO', seller: 'BY' };

interface GiftingPartyProps {
  profile: Profile;
  role: GiftRole;
  /** Shown at the end of the card. */
  children?: ReactNode;
}

export const GiftingParty = ({ profile, role, children }: GiftingPartyProps) => {
  const { rpx } = useResponsiveContext();
  const openProfile = useOpenUserProfile();
  return (
    <View style={[kCardStyle, { paddingRight: rpx(10) }]}>
      <TouchableOpacity
        accessibilityRole="link"
        onPress={() => openProfile({ uid: profile.id })}
        style={[styles.party, { gap: rpx(8), padding: rpx(10) }]}
      >
        <Avatar size={rpx(32)} avatar={profile.avatar} fallback={<DefaultAvatar profile={profile} />} />
        <View style={styles.lines}>
          <ListViewText semiBold size={rpx(10)} color={Colors.Gray7}>
            {labels[role]}
          </ListViewText>
          <View style={[styles.name, { columnGap: rpx(4) }]}>
            <ListViewText semiBold numberOfLines={1}>
              {screenNameOrNicknameWithInitial(profile)}
            </ListViewText>
            <SellerBadge profile={profile} />
          </View>
        </View>
      </TouchableOpacity>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  party: { flex: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  lines: { flex: 1 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
