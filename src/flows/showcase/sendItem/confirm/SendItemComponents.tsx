import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { Listing } from '@/domain/listing/Listing';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { RightArrowIcon } from '@/flows/showcase/sendItem/RightArrowIcon';

interface AvatarsProps {
  listing: Listing;
  target: Profile;
  showGiftIcon: boolean;
}

const Avatars = ({ listing, target, showGiftIcon }: AvatarsProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const size = rpx(60);
  return (
    <View style={[styles.avatars, { gap: rpx(14) }]}>
      <View>
        <KesImage
          uri={listing.defaultImage}
          resizeTo={listingThumbnail}
          style={{ width: size, height: size, borderRadius: rpx(16) }}
        />
        {showGiftIcon && (
          <View style={[styles.gift, { top: -rpx(10), right: -rpx(10), padding: rpx(4) }]}>
            <GiftBoxIcon size={rpx(18)} fill={primaryDarkColor} />
          </View>
        )}
      </View>
      <RightArrowIcon size={rpx(26)} fill={primaryDarkColor} />
      <UserOrNFTAvatar
        profile={target}
        nftUrl={target.nftImageUrl}
        size={size}
        fallback={<DefaultAvatar profile={target} textStyle={{ fontSize: 16 }} />}
      />
    </View>
  );
};

interface DescriptionProps {
  /** The verb of the question. By default "send", or "send free gift" for a gift. */
  label?: string;
  sendAsGift: boolean;
  variantId: string | undefined;
  listing: Listing;
  target: Profile;
}

const Description = ({ label, sendAsGift, variantId, listing, target }: DescriptionProps) => {
  const { rpx } = useResponsiveContext();
  const variant = variantId && listing.variants?.find(({ id }) => id === variantId);
  return (
    <Typography.Text align="center" size={rpx(15)} lineHeight={rpx(24)} color={Colors.Black}>
      Are you sure you want to {label ?? (sendAsGift ? 'send free gift ' : 'send ')}
      {'\n'}
      <Typography.Text semiBold>
        {variant && `${variant.name} - `}
        {listing.name}
      </Typography.Text>
      {'\n to '}
      <Typography.Text semiBold>{screenNameOrNicknameWithInitial(target)}</Typography.Text>
    </Typography.Text>
  );
};

export interface BreakDown {
  title: string;
  number: number | undefined | string | (() => ReactNode);
  strong?: boolean;
}

const PriceBreakDown = ({ breakDowns }: { breakDowns: BreakDown[] }) => {
  const { rpx } = useResponsiveContext();
  const textOf = (number: Exclude<BreakDown['number'], () => ReactNode>) =>
    typeof number === 'string' ? number : priceFormatter.format(number);
  return (
    <View style={{ gap: rpx(6) }}>
      {breakDowns.map(({ title, number, strong }) => (
        <View key={title} style={styles.price}>
          <Typography.Text family={strong ? 'bold' : 'normal'} size={rpx(12)} lineHeight={rpx(18)}>
            {title}
          </Typography.Text>
          {typeof number === 'function' ? (
            number()
          ) : (
            <Typography.Text family={strong ? 'bold' : 'normal'} size={rpx(12)} lineHeight={rpx(18)}>
              {textOf(number)}
            </Typography.Text>
          )}
        </View>
      ))}
    </View>
  );
};

/** The parts of the pages on which a gift or a sent item is confirmed. */
export const SendItemComponents = { Avatars, Description, PriceBreakDown };

const styles = StyleSheet.create({
  avatars: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  gift: { position: 'absolute', borderRadius: 100, backgroundColor: Colors.White },
  price: { flexDirection: 'row', justifyContent: 'space-between' },
});
