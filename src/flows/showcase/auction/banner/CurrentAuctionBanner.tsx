import { BlurView } from 'expo-blur';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View, type ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { kDefaultAvatarUri } from '@/components/avatars/kDefaultAvatarUri';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { avatarThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { auctionStatusLine, statusEmoji } from '@/domain/auction/auctionStatusLine';
import type { AuctionTimerSettings } from '@/domain/auction/auctionTimer';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { AuctionCountdown } from '@/flows/showcase/auction/countdown/AuctionCountdown';

interface CurrentAuctionBannerProps {
  auction: LiveStreamAuction;
  currentBid: AuctionBid | undefined;
  /** Shown in place of the bidder before the first bid. */
  host: Profile;
  timerSettings: AuctionTimerSettings | undefined;
  countdownTimeInSeconds: Readonly<SharedValue<number>>;
  /** Called with the layout of the panel, not of the whole banner. */
  onLayout?: ViewProps['onLayout'];
  onPress: () => void;
}

const TextLabel = (props: TypographyProps) => {
  const { rpx } = useResponsiveContext();
  return <Typography.Text semiBold size={rpx(10)} lineHeight={rpx(12)} color={Colors.White} {...props} />;
};

const StatusLine = ({ auction, currentBid }: Pick<CurrentAuctionBannerProps, 'auction' | 'currentBid'>) => {
  const { label, price } = auctionStatusLine(auction, currentBid);
  return (
    <TextLabel numberOfLines={1} color={Colors.Gray4}>
      {label}
      {price !== undefined && <TextLabel bold>{priceFormatter.format(price)}</TextLabel>}
      {currentBid && price !== undefined && ' by '}
      {currentBid && <TextLabel bold>{screenNameOrNicknameWithInitial(currentBid.user)}</TextLabel>}
    </TextLabel>
  );
};

/** What is being auctioned right now, for how much, and who leads. */
export const CurrentAuctionBanner = memo(
  ({
    auction,
    currentBid,
    host,
    timerSettings,
    countdownTimeInSeconds,
    onLayout,
    onPress,
  }: CurrentAuctionBannerProps) => {
    const { rpx } = useResponsiveContext();
    const { fontScale } = useWindowDimensions();
    const { listing, timer, status } = auction;
    const bidder = currentBid?.user ?? host;
    const thumbnail = { width: rpx(28), height: rpx(28), borderRadius: rpx(6) };
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`Auction: ${listing.name || 'Product'}`}
        onPress={onPress}
        style={[styles.row, { height: rpx(50), gap: rpx(6) }]}
      >
        {!timer && <UserOrNFTAvatar profile={bidder} nftUrl={currentBid?.nftImageUrl} size={rpx(28)} />}
        <BlurView
          tint="dark"
          intensity={100}
          onLayout={onLayout}
          style={[
            styles.panel,
            {
              height: rpx(38),
              maxWidth: rpx(240) * fontScale,
              borderRadius: rpx(6),
              paddingHorizontal: rpx(5),
              gap: rpx(6),
            },
            timer && { marginLeft: rpx(25), paddingLeft: rpx(30) },
          ]}
        >
          <KesImage
            uri={listing.defaultImage}
            resizeTo={avatarThumbnail}
            style={[thumbnail, styles.thumbnail]}
          />
          <View style={[styles.texts, { gap: rpx(2) }]}>
            <TextLabel numberOfLines={1}>{listing.name}</TextLabel>
            <StatusLine auction={auction} currentBid={currentBid} />
          </View>
          {status !== LiveStreamAuctionStatus.Ongoing && (
            <View style={[styles.badge, { width: rpx(38), height: rpx(24), borderRadius: rpx(12) }]}>
              <Typography.Text size={rpx(13)} lineHeight={rpx(18)}>
                {statusEmoji(auction)}
              </Typography.Text>
            </View>
          )}
        </BlurView>
        {timer && timerSettings && (
          <View style={styles.ring}>
            <AuctionCountdown
              timerSettings={timerSettings}
              remainingTimeInSeconds={countdownTimeInSeconds}
              imageUrl={bidder.avatar || kDefaultAvatarUri}
              bidPrice={currentBid?.bidPrice}
              size={rpx(50)}
            />
          </View>
        )}
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', maxWidth: '100%' },
  panel: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  thumbnail: { backgroundColor: Colors.Gray3 },
  texts: { flexShrink: 1 },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.White },
  ring: { position: 'absolute', left: 0, top: 0, bottom: 0, justifyContent: 'center' },
});
