import { StyleSheet, View } from 'react-native';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { ListingVariant } from '@/domain/listing/Listing';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { RightArrowIcon } from '@/flows/showcase/sendItem/RightArrowIcon';

interface SentItemSummaryProps {
  sendItem: SendItem;
  listingVariant: ListingVariant | undefined;
}

/** Shows who has sent the item, and what it is. */
export const SentItemSummary = ({ sendItem, listingVariant }: SentItemSummaryProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const { fromUser, listing } = sendItem;
  const size = rpx(60);
  return (
    <View style={{ gap: rpx(14), paddingVertical: rpx(8) }}>
      <View style={[styles.pictures, { gap: rpx(14) }]}>
        <UserOrNFTAvatar
          profile={fromUser}
          nftUrl={fromUser.nftImageUrl}
          size={size}
          fallback={<DefaultAvatar profile={fromUser} textStyle={{ fontSize: 16 }} />}
        />
        <RightArrowIcon size={rpx(26)} fill={primaryDarkColor} />
        <KesImage
          uri={listing.defaultImage}
          resizeTo={listingThumbnail}
          style={{ width: size, height: size, borderRadius: rpx(16) }}
        />
      </View>
      <Typography.Text align="center" size={rpx(14)} lineHeight={rpx(21)}>
        <Typography.Text bold>{screenNameOrNicknameWithInitial(fromUser)}</Typography.Text>
        {' think you might like '}
        <Typography.Text bold>{listing.name} </Typography.Text>
        {listingVariant?.name}
      </Typography.Text>
    </View>
  );
};

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
