import { memo, useState } from 'react';
import {
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { TinyButton } from '@/components/buttons/TinyButton';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { couponOfferContent } from '@/domain/coupon/couponTexts';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { CouponType } from '@/domain/enums/orders';
import { PromoCodeCell } from './PromoCodeCell';
import { PromoCodeSettingsView } from './PromoCodeSettingsView';
import { PromoIcon } from './PromoIcon';

type OnCoupon = (coupon: UniversalRedeemedCoupon) => void;

export interface PurchasePreviewCouponCellProps {
  selectableCoupons: UniversalRedeemedCoupon[];
  selectedCoupons: UniversalRedeemedCoupon[];
  disabled?: boolean;
  onSelectedCoupon?: OnCoupon;
  onUnselectedCoupon?: OnCoupon;
  onCouponRedeemed?: OnCoupon;
  style?: StyleProp<ViewStyle>;
}
interface ItemProps {
  item: UniversalRedeemedCoupon;
  disabled: boolean;
  onPress?: OnCoupon;
}

const titleOf = (selected: UniversalRedeemedCoupon | undefined) => {
  if (!selected) return 'Enter Promo Code';
  const { coupon } = selected;
  const off = coupon.type === CouponType.DiscountAmount ? ' OFF' : '';
  return `Coupon Applied! (${(coupon.name ?? '').trim()} - ${couponOfferContent(coupon)}${off})`;
};

const CouponListItemCircle = ({ item, disabled, onPress }: ItemProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => onPress?.(item)}
      style={[styles.card, disabled && styles.disabled]}
    >
      <PromoCodeCell coupon={item.coupon} imageSize={rpx(90)} textStyle={styles.black} />
    </TouchableOpacity>
  );
};

const CouponListItem = ({ item: { coupon, ...held }, disabled, onPress }: ItemProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.row, { gap: rpx(10) }]}>
      <PromoIcon size={rpx(24)} />
      <View style={styles.filling}>
        <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(16)} color={Colors.Black}>
          {coupon.name}
        </Typography.Text>
        <Typography.Text semiBold size={rpx(10)} lineHeight={rpx(14)} color={Colors.Purple}>
          {coupon.code}
        </Typography.Text>
      </View>
      <TinyButton
        title="Remove"
        backgroundColor={Colors.White}
        onPress={() => onPress?.({ ...held, coupon })}
        buttonProps={{ disabled }}
        style={[styles.remove, disabled && styles.disabled]}
        textStyle={{ fontSize: rpx(12) }}
      />
    </View>
  );
};

/** The coupon row of the checkout. It shows the applied coupon, and expands to choose, enter or remove one. */
export const PurchasePreviewCouponCell = memo(
  ({
    selectableCoupons,
    selectedCoupons,
    disabled = false,
    onSelectedCoupon,
    onUnselectedCoupon,
    onCouponRedeemed,
    style,
  }: PurchasePreviewCouponCellProps) => {
    const { rpx } = useResponsiveContext();
    const [expanded, setExpanded] = useState(false);
    const togglePromoView = () => setExpanded((was) => !was);
    const title = { semiBold: true, size: rpx(12), lineHeight: rpx(16), color: Colors.Black } as const;
    return (
      <View style={[{ gap: rpx(12) }, style]}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={expanded}
          hitSlop={10}
          onPress={togglePromoView}
          style={[styles.row, { gap: rpx(8) }]}
        >
          <PromoIcon size={rpx(24)} />
          <Typography.Text {...title} style={styles.filling}>
            {titleOf(selectedCoupons[0])}
          </Typography.Text>
          <View style={expanded && styles.turned}>
            <ArrowDownIcon size={rpx(24)} fill={Colors.DisabledSolid} />
          </View>
        </TouchableOpacity>
        {expanded && selectedCoupons.length === 0 && (
          <>
            <PromoCodeSettingsView autoFocus={false} onCouponRedeemed={onCouponRedeemed} />
            <Typography.Text {...title}>
              {`Available Promo Codes (${selectableCoupons.length})`}
            </Typography.Text>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={Platform.OS === 'web'}
              contentContainerStyle={{ gap: rpx(4) }}
            >
              {selectableCoupons.map((item) => (
                <CouponListItemCircle
                  key={item.id}
                  item={item}
                  disabled={disabled}
                  onPress={onSelectedCoupon}
                />
              ))}
            </ScrollView>
          </>
        )}
        {expanded &&
          selectedCoupons.map((item) => (
            <CouponListItem key={item.id} item={item} disabled={disabled} onPress={onUnselectedCoupon} />
          ))}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  filling: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  remove: { minWidth: 0, paddingHorizontal: 4 },
  card: { backgroundColor: Colors.White },
  disabled: { opacity: 0.5 },
  black: { color: Colors.Black },
});
