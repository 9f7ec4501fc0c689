import { StyleSheet } from 'react-native';
import type { Order, OrderMode } from '@/domain/order/Order';
import { showsThankYouRow } from '@/domain/order/orderVideos';
import { ActionButton } from '@/flows/orders/ActionButton';
import { ListViewPlainItem, ListViewText } from '@/flows/orders/listView/ListView';
import { usePlayOrderVideo } from '@/flows/orders/videos/usePlayOrderVideo';
import { PlayIcon, VideoIcon } from '@/flows/orders/videos/videoIcons';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useRecordThankYou, useThankYouVideo } from './useThankYouVideo';
import { WiredExtraOptions } from './WiredExtraOptions';

const type = 'seller_to_buyer';

/** Where the seller records thanks for an order, and where both watch them. */
export const WiredThankYouVideoRow = ({ order, mode }: { order: Order; mode: OrderMode }) => {
  const video = useThankYouVideo(order, type);
  const { isSending, record } = useRecordThankYou(order, type);
  const play = usePlayOrderVideo({ editable: true });
  if (!showsThankYouRow(mode, order, Boolean(video))) return null;
  return (
    <ListViewPlainItem>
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
    </ListViewPlainItem>
  );
};

const styles = StyleSheet.create({ label: { flex: 1 } });
