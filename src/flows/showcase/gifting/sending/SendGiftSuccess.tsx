import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useOnceRead } from '@/components/navigation/useOnceRead';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { GiftBadge } from '@/flows/showcase/gifting/GiftBadge';
import { MessagePage } from '@/flows/showcase/gifting/MessagePage';
import { SendGiftContext } from './SendGiftContext';

const earlierTry = 'Your earlier try had gone through, so you have sent only one.';

export interface SendGiftSuccessParams {
  receiver: Profile;
  listing: Listing;
  /** True if an earlier attempt, whose response was lost, had already sent the gift. */
  isFromEarlierTry: boolean;
  onSeen: () => unknown;
}

const SendGiftSuccess = ({ receiver, listing, isFromEarlierTry, onSeen }: SendGiftSuccessParams) => {
  useOnceRead(onSeen);
  const { rpx } = useResponsiveContext();
  const finish = useFinishPurchaseFlow();
  const onDone = use(SendGiftContext)?.onDone ?? finish;
  const size = rpx(110);
  return (
    <MessagePage button={{ title: 'Done', onPress: onDone }}>
      <View style={styles.pictures}>
        <KesImage
          uri={listing.defaultImage}
          resizeTo={listingThumbnail}
          style={{ width: size, height: size, borderRadius: rpx(20) }}
        />
        <GiftBadge size={rpx(44)} style={{ marginHorizontal: rpx(-22), zIndex: 1 }} />
        <UserOrNFTAvatar
          profile={receiver}
          nftUrl={receiver.nftImageUrl}
          size={size}
          fallback={<DefaultAvatar profile={receiver} textStyle={{ fontSize: 28 }} />}
        />
      </View>
      <Typography.Text bold numberOfLines={1} size={rpx(24)} lineHeight={rpx(32)}>
        Gift Sent!
      </Typography.Text>
      {isFromEarlierTry && (
        <Typography.Text align="center" size={rpx(14)} lineHeight={rpx(21)}>
          {earlierTry}
        </Typography.Text>
      )}
      <Typography.Text align="center" size={rpx(14)} lineHeight={rpx(21)}>
        Wait for {screenNameOrNicknameWithInitial(receiver)} to accept.
      </Typography.Text>
    </MessagePage>
  );
};
export default SendGiftSuccess;

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', alignItems: 'center' },
});
