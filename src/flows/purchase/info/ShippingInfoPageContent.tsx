import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { ShippingType } from '@/flows/purchase/delivery/ShippingType';
import { FlatRatePicture, SingleItemPicture } from './drawings';
import type { ShippingInfoParams } from './infoParams';

interface Explainer {
  title: string;
  Picture: (props: { size: number }) => ReactNode;
  description: (fee: string) => string;
  points: string[];
}

const trackingPoint =
  'Shipping takes approximately 2-3 days and you can track the order in your purchase history';

const explainers: Record<ShippingType, Explainer> = {
  [ShippingType.KvrFlatRateShipping]: {
    title: 'KVR Flat-Rate Shipping',
    Picture: ({ size }) => <FlatRatePicture size={size} />,
    description: (fee) =>
      `Enjoy the advantage of only paying one ${fee}flat-rate for multiple purchases from a single seller. `,
    points: [
      'Pay shipping on your first purchase and unlock free shipping for additional purchases for the rest of the seller’s show (or up to 12 hours from your first purchase)',
      'Purchases are automatically added to your order up to a limit of 5lbs or 12” x 11” x 10”',
      trackingPoint,
    ],
  },
  [ShippingType.SingleItemShipping]: {
    title: 'Single Item Shipping',
    Picture: ({ size }) => <SingleItemPicture size={size} />,
    description: () =>
      'Receive your purchase via a seller’s preferred shipping method and corresponding fee.',
    points: [
      'Shipping fee is determined by the seller and may correspond to shipping larger or more delicate purchases or the seller’s personal preference of shipping method',
      trackingPoint,
    ],
  },
};

/** Explains the shipping fee of a purchase. */
const ShippingInfoPageContent = ({ shippingType, kvrFlatRateShippingFee }: ShippingInfoParams) => {
  const { rpx } = useResponsiveContext();
  const navBack = useSafeNavBack();
  const { title, Picture, description, points } = explainers[shippingType];
  const text = { size: rpx(14), lineHeight: rpx(21), color: Colors.Black };
  return (
    <View style={styles.page}>
      <PanelScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { padding: rpx(20), gap: rpx(20) }]}
      >
        <Typography.Text semiBold size={rpx(24)} lineHeight={rpx(32)} align="center" color={Colors.Black}>
          {title}
        </Typography.Text>
        <Picture size={rpx(170)} />
        <Typography.Text {...text} align="center">
          {description(kvrFlatRateShippingFee ? `${kvrFlatRateShippingFee} ` : '')}
        </Typography.Text>
        <View style={[styles.points, { gap: rpx(10) }]}>
          {points.map((point) => (
            <View key={point} style={styles.point}>
              <Typography.Text {...text}>{'• '}</Typography.Text>
              <Typography.Text {...text} style={styles.words}>
                {point}
              </Typography.Text>
            </View>
          ))}
        </View>
      </PanelScrollView>
      <PanelBottomView style={styles.bar}>
        <Button title="Done" backgroundColor={Colors.Black} onPress={navBack} />
      </PanelBottomView>
    </View>
  );
};
export default ShippingInfoPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { alignItems: 'center' },
  points: { alignSelf: 'stretch' },
  point: { flexDirection: 'row' },
  words: { flex: 1 },
  bar: { backgroundColor: Colors.White },
});
