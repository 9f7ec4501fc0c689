import { memo } from 'react';
import { Text, View } from 'react-native';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { useCommonStyles } from './useCommonStyles';

/** A string is shown as it is, without formatting. */
type Price = number | string | null;

const textOf = (price?: Price) => (typeof price === 'string' ? price : priceFormatter.format(price));

/** The price to pay, followed by the regular price, struck through, if there is a discount. */
export const PriceInfoView = memo(({ price, discountPrice }: { price?: Price; discountPrice?: Price }) => {
  const styles = useCommonStyles();
  return (
    <View style={styles.priceContainerStyle}>
      <Text style={styles.priceStyle}>{textOf(discountPrice ?? price)}</Text>
      {discountPrice != null && price != null && <Text style={styles.actualPriceStyle}>{textOf(price)}</Text>}
    </View>
  );
});
