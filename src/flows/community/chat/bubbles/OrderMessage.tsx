import { format } from 'date-fns/format';
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ChatMessageType, OrderContent } from '@/domain/chat/ChatMessage';
import type { BubbleProps } from './bubbleShapes';
import { GoodsCard } from './GoodsCard';
import { PriceInfoView } from './PriceInfoView';
import { useCommonStyles } from './useCommonStyles';

const OrderIdView = ({ order: { orderId, orderNumber, orderDate } }: { order: OrderContent }) => {
  const { rpx } = useResponsiveContext();
  const styles = useCommonStyles();
  const time = new Date(orderDate ?? Number.NaN).getTime();
  return (
    <View style={{ flexDirection: 'row', marginBottom: rpx(4) }}>
      <Text numberOfLines={1} style={styles.orderIdStyle}>
        {`Order #${orderNumber ?? orderId?.slice(0, 8) ?? 'n/a'}`}
      </Text>
      {!Number.isNaN(time) && (
        <Text numberOfLines={1} style={styles.orderDateStyle}>
          {format(time, 'E d').toUpperCase()}
        </Text>
      )}
    </View>
  );
};

export const OrderMessage = memo(({ message: { content }, mode }: BubbleProps<ChatMessageType.Order>) => {
  const styles = useCommonStyles();
  const sharer = content.from === 'seller' ? content.sellerName : content.buyerName;
  return (
    <GoodsCard
      mode={mode}
      imageUrl={content.imageUrl}
      inset={10}
      sender={<Text style={styles.orderSenderStyle}>{`By ${sharer ?? ''}`}</Text>}
    >
      <OrderIdView order={content} />
      <Text numberOfLines={1} style={styles.orderNameStyle}>
        {content.orderTitle}
      </Text>
      <PriceInfoView price={content.price} />
    </GoodsCard>
  );
});
