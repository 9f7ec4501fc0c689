import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenReview } from '@/appComponents/orders/review/ReviewBottomSheetSlot';
import { TinyButton } from '@/components/buttons/TinyButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Order, OrderMode } from '@/domain/order/Order';
import { reviewControlOf } from '@/domain/order/orderVideos';
import { ExtraOptions } from '@/flows/orders/videos/ExtraOptions';
import { usePlayOrderVideo } from '@/flows/orders/videos/usePlayOrderVideo';
import { PlayIcon } from '@/flows/orders/videos/videoIcons';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useOrderReview } from './useOrderReview';

/** In ms. Lets the user see the page before the review opens over it. */
const START_DELAY = 1000;

const ReviewOrderButton = (button: { title: string; icon?: ReactNode; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <LinearGradient
      colors={['#FFE86B', '#FFA8D8']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.pill}
    >
      <TinyButton
        {...button}
        whiteText={false}
        backgroundColor="transparent"
        style={{ paddingHorizontal: rpx(10), minHeight: rpx(28) }}
      />
    </LinearGradient>
  );
};

interface WiredProductReviewProps {
  order: Order;
  mode: OrderMode;
  from: 'purchased_order_item' | 'recent_unreviewed_order_item';
  /** Called shortly after the "Review" button has appeared. Return true to open the review without a press. */
  shouldStartReviewImmediately?: () => boolean;
  onFinishedReview?: (order: Order) => void;
}

/** The buttons at the end of an item's row, to record its review or to watch it. */
export const WiredProductReview = ({
  order,
  mode,
  from,
  shouldStartReviewImmediately,
  onFinishedReview,
}: WiredProductReviewProps) => {
  const { rpx } = useResponsiveContext();
  const { messageService } = useServiceFactory();
  const uid = useCurrentUserId();
  const review = useOrderReview(order);
  const control = review === undefined ? undefined : reviewControlOf({ mode, uid }, order, review !== null);
  const playVideo = usePlayOrderVideo({ editable: true });
  const openReview = useOpenReview();
  const open = usePersistFn(() =>
    openReview({ order, message: review ?? undefined, onFinish: () => onFinishedReview?.(order) }),
  );
  useEffect(() => {
    if (control !== 'review' || !shouldStartReviewImmediately) return;
    const timer = setTimeout(() => shouldStartReviewImmediately() && open(), START_DELAY);
    return () => clearTimeout(timer);
  }, [control, shouldStartReviewImmediately, open]);

  const events = AnalyticEvents.default;
  return (
    <View style={[styles.area, { width: rpx(80) }]}>
      {control === 'review' && (
        <ReviewOrderButton
          title="Review"
          onPress={() => {
            open();
            events.orderReviewPressedByBuyer({ from });
          }}
        />
      )}
      {control && review && (
        <ReviewOrderButton
          title={control === 'play' ? 'Play' : 'Sent'}
          icon={<PlayIcon fill="#111" />}
          onPress={() => {
            events.orderReviewViewed({
              as: mode,
              from: from === 'purchased_order_item' ? 'order_item' : from,
            });
            playVideo(review);
          }}
        />
      )}
      {control === 'sent' && review && (
        <ExtraOptions
          label="What to do with this review"
          onEdit={open}
          onDelete={() =>
            messageService.messageApiControllerSwitchMessageToUnavailableByApp({
              userId: uid ?? '',
              messageId: review.id,
            })
          }
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  pill: { borderRadius: 1000 },
});
