import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CouponImage } from '@/appComponents/coupons/CouponImage';
import { usePurchaseScreenSafeAreaInsets } from '@/appComponents/showSheet/usePurchaseScreenSafeAreaInsets';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { couponOfferContent, couponSummary } from '@/domain/coupon/couponTexts';
import type { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';

interface PromoCodeDetailPageContentProps {
  coupon: UniversalCoupon;
  badge?: ReactNode;
  actionArea?: { height: number; content: ReactNode };
}

/** One coupon, large, with its terms. */
const PromoCodeDetailPageContent = ({ coupon, badge, actionArea }: PromoCodeDetailPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const { top } = usePurchaseScreenSafeAreaInsets();
  const { primaryDarkColor } = useTheme().colors;
  const title = { semiBold: true, size: rpx(16), lineHeight: rpx(22) } as const;
  const terms = { medium: true, size: 14, lineHeight: 21 } as const;
  return (
    <View style={styles.page}>
      <PanelScrollViewProvider>
        <Center style={[styles.band, { height: rpx(211) + top, paddingTop: top }]}>
          <CouponImage animation coupon={coupon} size={rpx(210)} />
          {badge && <View style={{ position: 'absolute', right: rpx(8.5), bottom: rpx(8.5) }}>{badge}</View>}
        </Center>
        <View style={styles.body}>
          <View style={{ marginVertical: 4 }}>
            <Typography.Text {...title} marginVertical={rpx(4)}>
              {coupon.name}
            </Typography.Text>
            <Typography.Text {...title} textTransform="capitalize" color={primaryDarkColor}>
              {couponOfferContent(coupon)}
            </Typography.Text>
          </View>
          <PanelScrollView style={styles.terms}>
            <Typography.Text {...terms} numberOfLines={3}>
              {couponSummary(coupon).join('\n')}
            </Typography.Text>
            {!!coupon.description && <Typography.Text {...terms}>{coupon.description}</Typography.Text>}
          </PanelScrollView>
        </View>
        {actionArea && (
          <PanelBottomView style={styles.actions}>
            <View style={[styles.actionContent, { minHeight: actionArea.height }]}>{actionArea.content}</View>
          </PanelBottomView>
        )}
      </PanelScrollViewProvider>
    </View>
  );
};
export default PromoCodeDetailPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  // On a page with little height, this area shrinks and cuts off the picture, to leave space for the texts.
  band: { flexShrink: 1, backgroundColor: '#0000000D', overflow: 'hidden' },
  body: { flex: 1, minHeight: 150, marginHorizontal: 20 },
  terms: { flex: 1, marginTop: 12, marginHorizontal: 2 },
  actions: { paddingHorizontal: 20, backgroundColor: 'white' },
  actionContent: { justifyContent: 'center' },
});
