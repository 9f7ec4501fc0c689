import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Avatar } from '@/components/avatars/Avatar';
import { LinkButton } from '@/components/buttons/LinkButton';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';

interface WiredListingSellerInfoProps {
  sellerProfile: Profile | undefined;
  style?: StyleProp<ViewStyle>;
}

export const WiredListingSellerInfo = memo(({ sellerProfile, style }: WiredListingSellerInfoProps) => {
  const { rpx } = useResponsiveContext();
  const openSeller = useOpenUserProfile({ profile: sellerProfile });
  const { onPromise } = useOnPromise(() => openSeller());
  if (!sellerProfile) return null;
  return (
    <StackLayout direction="row" alignItems="center" spacing={rpx(6)} style={style}>
      <Avatar avatar={sellerProfile.avatar} size={rpx(24)} />
      <Typography.Text size={rpx(12)} color={Colors.Gray7}>
        Sold By:
      </Typography.Text>
      <LinkButton
        title={nicknameWithInitial(sellerProfile)}
        hitSlop={10}
        textStyle={{ color: Colors.Black, fontFamily: FontFamily.SemiBold }}
        onPress={() => onPromise()}
      />
    </StackLayout>
  );
});
