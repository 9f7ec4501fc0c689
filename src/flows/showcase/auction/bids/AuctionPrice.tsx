import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { priceFormatter } from '@/domain/listing/priceFormatter';

interface AuctionPriceProps {
  price: number | undefined;
  hasBid: boolean;
  /** The bidder, shown beside the price. */
  children?: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The price to beat. */
export const AuctionPrice = ({ price, hasBid, children, onLayout }: AuctionPriceProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View>
      <Typography.Text size={rpx(13)} lineHeight={rpx(18)} color={Colors.Gray2}>
        {hasBid ? 'Top Bid' : 'Starting Bid'}
      </Typography.Text>
      <View onLayout={onLayout} style={[styles.line, { gap: rpx(10), minHeight: rpx(34) }]}>
        <Typography.Text bold size={rpx(22)} lineHeight={rpx(30)}>
          {priceFormatter.format(price)}
        </Typography.Text>
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center' } });
