import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { ActionButton } from '@/flows/showcase/auction/ActionButton';
import { BidPriceInput } from './AuctionBidInput';
import { ROW } from './rowHeight';

interface AuctionBidPricePopupProps {
  /** From the top down. */
  priceList: number[];
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  onPressPrice: (price: number) => void;
  onPressPriceInput: () => void;
}

/** Prices to bid with one tap, and the way to any other. */
export const AuctionBidPricePopup = memo(
  ({ priceList, style, onPressPrice, onPressPriceInput }: AuctionBidPricePopupProps) => (
    <Animated.View style={[{ height: ROW * (priceList.length + 1) }, style]}>
      <BidPriceInput onPress={onPressPriceInput} style={styles.row} />
      {priceList.map((price, row) => (
        <ActionButton
          // biome-ignore lint/suspicious/noArrayIndexKey: a row that went with its price would leave the press to the next
          key={row}
          role="menuitem"
          text={`Bid ${priceFormatter.format(price)}`}
          onPress={() => onPressPrice(price)}
          style={styles.row}
        />
      ))}
    </Animated.View>
  ),
);

const styles = StyleSheet.create({ row: { marginBottom: 5 } });
