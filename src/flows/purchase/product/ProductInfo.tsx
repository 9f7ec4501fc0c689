import { type ReactNode, Suspense, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { WiredStoreCategoriesView } from '@/appComponents/storeStats/WiredStoreCategoriesView';
import { Avatar } from '@/components/avatars/Avatar';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ShippingMode } from '@/domain/enums/shows';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useUserProfile } from '@/services/session/useUserProfile';
import { PriceRow, ShippingFeeRow, TaxRatesMayVary } from './PriceRow';

type Checkout = Pick<
  PurchaseContext,
  'listing' | 'variantId' | 'quantity' | 'fees' | 'giftReceiver' | 'activeShippingMode'
>;
interface ProductInfoProps extends Checkout {
  sellerId?: string;
  storeName?: string;
  storeIcon?: string;
  /** Whether to show the store above its product. */
  showHeader?: boolean;
  /** If false, neither the total nor the fees are shown. */
  showExpandCollapseIcon?: boolean;
  showSoldByInfo?: boolean;
  onShippingInfoPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Shown below the fees, on the same card. */
  children?: ReactNode;
}

const StoreHeader = ({
  sellerId,
  storeName = '',
  storeIcon,
}: Pick<ProductInfoProps, 'sellerId' | 'storeName' | 'storeIcon'>) => {
  const { rpx } = useResponsiveContext();
  const seller = useUserProfile(sellerId, null);
  return (
    <View style={[styles.row, styles.centred, { gap: rpx(10), paddingBottom: rpx(14) }]}>
      <Avatar avatar={storeIcon} size={rpx(40)} />
      <View style={styles.shrinking}>
        <Typography.Text
          semiBold
          size={rpx(16)}
          lineHeight={rpx(22)}
          textTransform="capitalize"
          numberOfLines={2}
        >
          {storeName}
        </Typography.Text>
        <Suspense>{seller && <WiredStoreCategoriesView profile={seller} />}</Suspense>
      </View>
    </View>
  );
};

const FeeRows = ({
  listing,
  variantId,
  quantity,
  fees,
  giftReceiver,
  activeShippingMode,
  onShippingInfoPress,
}: Checkout & Pick<ProductInfoProps, 'onShippingInfoPress'>) => {
  const { format } = priceFormatter;
  const amount = fees ? fees.subtotal / quantity : getVariantCurrentPrice(listing, variantId);
  return (
    <>
      <PriceRow title="Amount" subtitle={format(amount)} />
      {activeShippingMode !== ShippingMode.Pickup && (
        <ShippingFeeRow
          title="Shipping"
          // The coupon discount in the next row is for the product only, so the one for shipping is deducted here.
          subtitle={format(fees && fees.shippingFee - fees.couponDiscountShippingFeeAmount)}
          // A gift gets a parcel of its own, so the free shipping that the page promises doesn't apply to it.
          onShippingInfoPress={listing.dropshipDetails || giftReceiver ? undefined : onShippingInfoPress}
        />
      )}
      <PriceRow title="Coupon Discount" subtitle={format(fees?.couponDiscountProductAmount)} />
      <PriceRow
        title="Taxes"
        subtitle={giftReceiver && fees ? () => <TaxRatesMayVary /> : format(fees?.salesTaxAmount)}
      />
    </>
  );
};

/** What is being bought, from whom, and what it costs. */
export const ProductInfo = ({
  sellerId,
  storeName,
  storeIcon,
  showHeader = false,
  showExpandCollapseIcon = true,
  showSoldByInfo = true,
  onShippingInfoPress,
  style,
  children,
  ...given
}: ProductInfoProps) => {
  const { rpx } = useResponsiveContext();
  const [isExpanded, setIsExpanded] = useState(false);
  // An event's tickets are ordered and paid one by one, however many were chosen.
  const checkout = useCurrentShow().type === 'event' ? { ...given, quantity: 1 } : given;
  const { listing, variantId, quantity, fees } = checkout;
  const variant = listing.variants?.find(({ id }) => id === variantId);
  return (
    <View style={style}>
      {showHeader && <StoreHeader sellerId={sellerId} storeName={storeName} storeIcon={storeIcon} />}
      <View style={[styles.box, { borderRadius: rpx(10), padding: rpx(14) }]}>
        <View style={[styles.row, { gap: rpx(12) }]}>
          <KesImage
            uri={listing.defaultImage}
            resizeTo={listingThumbnail}
            style={{ width: rpx(64), height: rpx(64), borderRadius: rpx(8) }}
          />
          <View style={[styles.filling, { gap: rpx(3) }]}>
            <Typography.Text semiBold size={rpx(14)} lineHeight={rpx(19)} numberOfLines={2}>
              {[listing.name, variant?.name && `- ${variant.name}`].filter(Boolean).join(' ')}
            </Typography.Text>
            <Typography.Text size={rpx(12)} lineHeight={rpx(16)} color={Colors.Gray7}>
              {quantity} items
            </Typography.Text>
            {showSoldByInfo && (
              <View style={[styles.row, { gap: rpx(6) }]}>
                <Avatar avatar={storeIcon} size={rpx(18)} />
                <Typography.Text
                  size={rpx(12)}
                  lineHeight={rpx(18)}
                  numberOfLines={1}
                  style={styles.shrinking}
                >
                  Sold by <Typography.Text semiBold>{storeName}</Typography.Text>
                </Typography.Text>
              </View>
            )}
          </View>
          {showExpandCollapseIcon && (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={isExpanded ? 'Hide fees' : 'Show fees'}
              aria-expanded={isExpanded}
              hitSlop={10}
              onPress={() => setIsExpanded(!isExpanded)}
              style={isExpanded && styles.turned}
            >
              <ArrowDownIcon size={rpx(24)} fill={Colors.DisabledSolid} />
            </TouchableOpacity>
          )}
        </View>
        {showExpandCollapseIcon && (
          <View style={[styles.fees, { gap: rpx(4), marginTop: rpx(12), paddingTop: rpx(6) }]}>
            {isExpanded && <FeeRows {...checkout} onShippingInfoPress={onShippingInfoPress} />}
            <PriceRow bold title="Total" subtitle={priceFormatter.format(fees?.total)} />
          </View>
        )}
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  filling: { flex: 1 },
  box: { backgroundColor: Colors.White },
  fees: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#e3e3e3' },
  turned: { transform: [{ rotate: '180deg' }] },
});
