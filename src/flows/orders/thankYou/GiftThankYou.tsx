import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { RetryUpload } from '@/components/errors/RetryUpload';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import type { Order } from '@/domain/order/Order';
import type { GiftRole } from '@/domain/order/orderParties';
import { ActionButton } from '@/flows/orders/ActionButton';
import { ListViewText } from '@/flows/orders/listView/ListView';
import { usePlayOrderVideo } from '@/flows/orders/videos/usePlayOrderVideo';
import { PlayIcon } from '@/flows/orders/videos/videoIcons';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { type ThankYouKind, useRecordThankYou, useThankYouVideo } from './useThankYouVideo';
import { WiredExtraOptions } from './WiredExtraOptions';

const ThankYouButtonShade = () => (
  <LinearGradient
    colors={['rgba(255, 255, 255, 0.3)', 'rgba(0, 0, 0, 0.2)']}
    style={StyleSheet.absoluteFill}
  />
);

/** Lets the receiver of a gift record a thank-you video for its giver, and watch or delete it. */
const ThankYouVideoToSender = ({ order }: { order: Order }) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const video = useThankYouVideo(order, 'gift_receiver_to_sender');
  const { isSending, record, retry } = useRecordThankYou(order, 'gift_receiver_to_sender', Boolean(video));
  const play = usePlayOrderVideo({ editable: false });
  if (video === undefined) return null;
  if (video)
    return (
      <>
        <ActionButton title="Play" icon={<PlayIcon />} onPress={() => play(video)} />
        <WiredExtraOptions messageId={video.id} />
      </>
    );
  return (
    <View style={[styles.control, { maxWidth: rpx(150), paddingVertical: rpx(8), gap: rpx(6) }]}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isSending}
        onPress={record}
        style={[
          styles.pill,
          { height: rpx(28), paddingHorizontal: rpx(15), backgroundColor: primaryDarkColor },
        ]}
      >
        <ThankYouButtonShade />
        {isSending && <ActivityIndicator color={Colors.White} style={styles.spinner} />}
        <ListViewText bold size={rpx(10)} color={Colors.White}>
          {isSending ? 'Uploading...' : 'Say Thank You'}
        </ListViewText>
      </TouchableOpacity>
      {retry && <RetryUpload what="thank-you" onPress={retry} />}
    </View>
  );
};

/** Lets the giver watch a thank-you video, once there is one. */
const ThankYouVideoFromReceiverOrSeller = ({ order, type }: { order: Order; type: ThankYouKind }) => {
  const video = useThankYouVideo(order, type);
  const play = usePlayOrderVideo({ editable: false });
  if (!video) return null;
  const as = order.buyerId === order.sellerId ? 'seller' : 'buyer';
  return (
    <ActionButton
      title="Play Thank You"
      icon={<PlayIcon />}
      onPress={() => {
        play(video);
        AnalyticEvents.default.thankYouVideoViewed({ type, as, from: 'order_detail' });
      }}
    />
  );
};

/** The thank-you buttons that this user has on the card of one party of a gift. */
export const GiftThankYou = ({ order, party }: { order: Order; party: GiftRole }) => {
  const uid = useCurrentUserId();
  if (party === 'sender')
    return uid === order.gifting?.recipientId && <ThankYouVideoToSender order={order} />;
  const type = party === 'seller' ? 'seller_to_buyer' : 'gift_receiver_to_sender';
  return uid === order.buyerId && <ThankYouVideoFromReceiverOrSeller order={order} type={type} />;
};

const styles = StyleSheet.create({
  control: { alignItems: 'center' },
  pill: { flexDirection: 'row', alignItems: 'center', borderRadius: 1000, overflow: 'hidden' },
  spinner: { transform: [{ scale: 0.7 }] },
});
