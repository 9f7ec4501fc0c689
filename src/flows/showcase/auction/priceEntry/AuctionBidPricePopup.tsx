import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { ActionButton, type ActionButtonProps } from '@/flows/showcase/auction/ActionButton';
import { BidPriceInput } from './AuctionBidInput';
import { ROW } from './rowHeight';

interface AuctionBidPricePopupProps extends Pick<ActionButtonProps, 'hasLeapt'> {
  /** In display order, from top to bottom. */
  priceList: number[];
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  onPressPrice: (price: number) => void;
  onPressPriceInput: () => void;
}

/** Prices to bid with one tap, and a row that leads to the keypad for any other. */
export const AuctionBidPricePopup = memo(
  ({ priceList, hasLeapt, style, onPressPrice, onPressPriceInput }: AuctionBidPricePopupProps) => (
    <Animated.View style={[{ height: ROW * (priceList.length + 1) }, style]}>
      <BidPriceInput onPress={onPressPriceInput} style={styles.row} />
      {priceList.map((price, row) => (
        <ActionButton
          // biome-ignore lint/suspicious/noArrayIndexKey: keyed by price, a row could be replaced during a press
          key={row}
          role="menuitem"
          text={`Bid ${priceFormatter.format(price)}`}
          hasLeapt={hasLeapt}
          onPress={() => onPressPrice(price)}
          style={styles.row}
        />
      ))}
    </Animated.View>
  ),
);

const styles = StyleSheet.create({ row: { marginBottom: 5 } });
