import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { dropShadow } from '@/components/layout/dropShadow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useTheme } from '@/components/look/useTheme';
import type { ListingPriceInfo } from '@/domain/listing/getSynthesizedListingPriceInfo';
import { isListingPriceFree } from '@/domain/listing/isListingPriceFree';
import { BadgeText } from './BadgeText';
import { useBadgeStyle } from './useBadgeStyle';

interface PriceBadgeProps {
  priceInfo: ListingPriceInfo;
  isEventTicket?: boolean;
  style?: StyleProp<ViewStyle>;
}

const priceText = (priceInfo: ListingPriceInfo, isEventTicket?: boolean) => {
  const lowest = (priceInfo.discountPriceRange ?? priceInfo.priceRange)?.min;
  if (isEventTicket && !lowest) return 'Enter';
  return isListingPriceFree(priceInfo) ? 'FREE' : priceInfo.displayText.price;
};

export const PriceBadge = memo(({ priceInfo, isEventTicket, style }: PriceBadgeProps) => {
  const { rpx } = useResponsiveContext();
  const [width, setWidth] = useState<number>();
  const maxWidth = rpx(113, { round: true });
  const look: ViewStyle = {
    maxWidth,
    backgroundColor: useTheme().colors.primaryDarkColor,
    ...dropShadow(0, rpx(2), rpx(5), 'rgba(0, 0, 0, 0.15)'),
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[useBadgeStyle(), look, style, width === maxWidth && { borderBottomRightRadius: 12 }]}
    >
      <BadgeText numberOfLines={1}>{priceText(priceInfo, isEventTicket)}</BadgeText>
    </View>
  );
});
