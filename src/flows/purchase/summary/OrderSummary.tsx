import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { AddressItem } from '@/api/models/records';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { formatAddress, nameOnAddress } from '@/domain/address/textsOfAddress';
import type { Listing } from '@/domain/listing/Listing';
import { priceFormatter } from '@/domain/listing/priceFormatter';

interface Item {
  listing: Partial<Listing> | undefined;
  variantId?: string;
  quantity: number | undefined;
  subTotal: number | undefined;
}
interface OrderSummaryProps extends Item, Pick<ViewProps, 'style'> {
  heading?: ReactNode;
  address?: { title: string; address: AddressItem };
  salesTax?: number;
  shipping: number | undefined;
  /** Undefined for each discount that doesn't apply. */
  discounts: (number | undefined)[];
  total: number | undefined;
}

const Line = () => <View style={styles.line} />;

const FeeItem = ({ title, value, bold }: { title: string; value: number | undefined; bold?: boolean }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={styles.fee}>
      <Typography.Text size={rpx(bold ? 13 : 12)} medium={bold}>
        {title}
      </Typography.Text>
      <Typography.Text size={rpx(bold ? 13 : 12)} medium={!bold} semiBold={bold}>
        {priceFormatter.format(value)}
      </Typography.Text>
    </View>
  );
};

const ItemList = ({ listing, variantId, quantity, subTotal }: Item) => {
  const { rpx } = useResponsiveContext();
  const variant = listing?.variants?.find(({ id }) => id === variantId);
  const column = (title: string, content: ReactNode, isLast = true) => (
    <View style={isLast ? styles.number : styles.description}>
      <Typography.Text size={rpx(11)} color={Colors.Gray2} mb={rpx(6)}>
        {title}
      </Typography.Text>
      {content}
    </View>
  );
  const number = (text: string | number | undefined) => (
    <Typography.Text medium size={rpx(12)}>
      {text}
    </Typography.Text>
  );
  return (
    <View style={{ flexDirection: 'row', gap: rpx(12) }}>
      {column(
        'Description',
        <View style={{ flexDirection: 'row', gap: rpx(8) }}>
          <KesImage
            uri={listing?.defaultImage}
            resizeTo={listingThumbnail}
            style={{ width: rpx(40), height: rpx(40), borderRadius: rpx(6) }}
          />
          <View style={styles.description}>
            <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(16)}>
              {listing?.name}
            </Typography.Text>
            {variant?.name && (
              <Typography.Text size={rpx(11)} lineHeight={rpx(15)} color={Colors.Gray2}>
                {variant.name}
              </Typography.Text>
            )}
          </View>
        </View>,
        false,
      )}
      {column('Quantity', number(quantity))}
      {column('Subtotal', number(priceFormatter.format(subTotal)))}
    </View>
  );
};

/** Shows a purchase with its product, address and costs. */
export const OrderSummary = ({
  heading,
  address,
  salesTax = 0,
  shipping,
  discounts,
  total,
  style,
  ...item
}: OrderSummaryProps) => {
  const { rpx } = useResponsiveContext();
  const discount = discounts.reduce<number>((sum, amount = 0) => sum + amount, 0);
  return (
    <View style={[styles.panel, { padding: rpx(16), gap: rpx(10) }, style]}>
      {heading}
      {address && (
        <View>
          <Typography.Text semiBold size={rpx(13)} mb={rpx(4)}>
            {address.title}
          </Typography.Text>
          {[nameOnAddress(address.address), formatAddress(address.address), address.address.primaryPhone].map(
            (text) => (
              <Typography.Text key={text} medium size={rpx(12)} lineHeight={rpx(18)}>
                {text}
              </Typography.Text>
            ),
          )}
        </View>
      )}
      <Line />
      <ItemList {...item} />
      <Line />
      <FeeItem title="Subtotal" value={item.subTotal} />
      <FeeItem title="Sales tax" value={salesTax} />
      <FeeItem title="Shipping & Handling" value={shipping} />
      <FeeItem title="Discounts" value={discount && -discount} />
      <Line />
      <FeeItem bold title="Grand Total" value={total} />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    alignSelf: 'stretch',
    backgroundColor: '#f7f7f7',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#dcdcdc',
  },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: '#d0d0d0' },
  fee: { flexDirection: 'row', justifyContent: 'space-between' },
  description: { flex: 1 },
  number: { alignItems: 'flex-end' },
});
