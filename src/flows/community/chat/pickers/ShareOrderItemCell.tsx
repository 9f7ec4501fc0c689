import { colord } from 'colord';
import { formatRelative } from 'date-fns/formatRelative';
import { StyleSheet, View } from 'react-native';
import { matchStatusColor } from '@/appComponents/orders/matchStatusColor';
import { useOrderDetail } from '@/appComponents/orders/useOrderDetail';
import { ShadedBarsIcon } from '@/components/icons/lineIcons';
import { resizeToListingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { RichOrderItem } from '@/domain/order/Order';
import { getOrderListingsByOrderDetails } from '@/domain/order/OrderListing';
import { itemCountText, mainOrderStatusTextSynthesized2 } from '@/domain/order/orderStatusTexts';
import type { ShareCardProps } from './SharePicker';
import { TickBox } from './TickBox';

const MOST_LINES = 3;

/** The order's first items; empty until its details have loaded. */
const OrderLines = ({ orderId }: { orderId: string }) => {
  const { rpx } = useResponsiveContext();
  const lines = useOrderDetail(orderId)?.enrichOrders.map(getOrderListingsByOrderDetails) ?? [];
  const text = { semiBold: true, size: rpx(10) };
  return (
    <>
      {lines.slice(0, MOST_LINES).map(({ quantity, listing, belongsOrder, status }) => (
        <Typography.Label
          {...text}
          key={`${belongsOrder.id}:${status}`}
          color={Colors.Gray1}
          numberOfLines={lines.length > 1 ? 1 : undefined}
        >
          {`${quantity}x ${listing.name ?? ''}`}
        </Typography.Label>
      ))}
      {lines.length > MOST_LINES && (
        <Typography.Label
          {...text}
          color={Colors.Gray7}
        >{`${lines.length - MOST_LINES} more...`}</Typography.Label>
      )}
    </>
  );
};

const OrderDetails = ({ order, color }: { order: RichOrderItem; color: string }) => {
  const { rpx } = useResponsiveContext();
  const image = order.listingSnapshot?.defaultImage;
  const createdAt = order.createdAt?.toDate();
  return (
    <View style={[styles.details, { padding: rpx(6), gap: rpx(6) }]}>
      <View style={{ gap: rpx(8) }}>
        <KesImage
          uri={image}
          resizeTo={resizeToListingThumbnail(image)}
          style={{ width: rpx(64), height: rpx(64), borderRadius: rpx(4) }}
        />
        <ShadedBarsIcon width={rpx(64)} height={rpx(10)} fill={Colors.Black} />
      </View>
      <View style={[styles.fill, { gap: rpx(3) }]}>
        <Typography.Label semiBold size={rpx(9)} color={color}>
          {createdAt && !Number.isNaN(createdAt.getTime()) ? formatRelative(createdAt, new Date()) : ''}
        </Typography.Label>
        <OrderLines orderId={order.id} />
      </View>
    </View>
  );
};

export const ShareOrderItemCell = ({ item: order, selected }: ShareCardProps<RichOrderItem>) => {
  const { rpx } = useResponsiveContext();
  const color = matchStatusColor(useTheme(), order.status, order.pickupStatus);
  const status = mainOrderStatusTextSynthesized2(order.orderGroupStatus, order.status);
  const pill = { borderRadius: 1000, paddingHorizontal: rpx(8), paddingVertical: rpx(2) };
  const frame = { borderRadius: rpx(12), padding: rpx(5), gap: rpx(4) };
  return (
    <View style={[styles.card, frame, { backgroundColor: selected ? 'rgb(79, 82, 64)' : '#666' }]}>
      <View style={[styles.ends, { height: rpx(24) }]}>
        <View style={[pill, { backgroundColor: Colors.Gray1 }]}>
          <Typography.Label semiBold size={rpx(10)}>
            {itemCountText(order.totalQuantitiesIncludeSlaveOrders)}
          </Typography.Label>
        </View>
        <TickBox selected={selected} />
      </View>
      <View style={[styles.panel, { borderRadius: rpx(6), paddingTop: rpx(6) }]}>
        <Typography.Text
          bold
          align="center"
          color={Colors.Black}
        >{`#${order.orderNumber ?? ''}`}</Typography.Text>
        <View style={[pill, styles.status, { backgroundColor: colord(color).alpha(0.15).toRgbString() }]}>
          <Typography.Label bold size={rpx(9)} color={color}>
            {order.shippingMethod === 'pickup' ? `${status} [PICKUP]` : status}
          </Typography.Label>
        </View>
        <OrderDetails order={order} color={color} />
        <View style={[styles.ends, { padding: rpx(8) }]}>
          <Typography.Label semiBold color={Colors.Gray2}>
            Total
          </Typography.Label>
          <Typography.Label bold color={Colors.Black}>
            {priceFormatter.format(order.totalPriceIncludeSlaveOrders)}
          </Typography.Label>
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { flex: 1, borderWidth: 1, borderColor: '#999' },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  panel: { flex: 1, overflow: 'hidden', backgroundColor: Colors.White },
  status: { alignSelf: 'center', marginBottom: 6 },
  details: { flex: 1, flexDirection: 'row', overflow: 'hidden', backgroundColor: '#F3F3F4' },
});
