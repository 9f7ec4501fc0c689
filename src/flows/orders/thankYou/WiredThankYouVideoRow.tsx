import { StyleSheet, View } from 'react-native';
import { RetryUpload } from '@/components/errors/RetryUpload';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Order, OrderMode } from '@/domain/order/Order';
import { showsThankYouRow } from '@/domain/order/orderVideos';
import { ActionButton } from '@/flows/orders/ActionButton';
import { ListViewColumnItem, ListViewText } from '@/flows/orders/listView/ListView';
import { usePlayOrderVideo } from '@/flows/orders/videos/usePlayOrderVideo';
import { PlayIcon, VideoIcon } from '@/flows/orders/videos/videoIcons';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useRecordThankYou, useThankYouVideo } from './useThankYouVideo';
import { WiredExtraOptions } from './WiredExtraOptions';

const type = 'seller_to_buyer';

/** The row in which the seller records a thank-you video for an order, and both sides can watch it. */
export const WiredThankYouVideoRow = ({ order, mode }: { order: Order; mode: OrderMode }) => {
  const { rpx } = useResponsiveContext();
  const video = useThankYouVideo(order, type);
  const { isSending, record, retry } = useRecordThankYou(order, type, Boolean(video));
  const play = usePlayOrderVideo({ editable: true });
  if (!showsThankYouRow(mode, order, Boolean(video))) return null;
  return (
    <ListViewColumnItem>
      <View style={styles.row}>
        <ListViewText semiBold style={styles.label}>
          Thank You Video
        </ListViewText>
        {video ? (
          <ActionButton
            title={mode === 'seller' ? 'Sent' : 'Play'}
            icon={<PlayIcon />}
            onPress={() => {
              play(video);
              AnalyticEvents.default.thankYouVideoViewed({ type, as: mode, from: 'order_detail' });
            }}
          />
        ) : (
          <ActionButton
            title="Submit Thank You"
            icon={<VideoIcon />}
            loading={isSending || video === undefined}
            onPress={record}
          />
        )}
        {video && mode === 'seller' && <WiredExtraOptions messageId={video.id} />}
      </View>
      {retry && <RetryUpload what="thank-you" onPress={retry} style={{ paddingTop: rpx(10) }} />}
    </ListViewColumnItem>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
