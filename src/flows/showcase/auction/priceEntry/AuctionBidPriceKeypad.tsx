import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, type SharedValue } from 'react-native-reanimated';
import {
  deleteBackward,
  emptyEntry,
  MAX_DIGITS,
  type PriceEntry,
  priceOfEntry,
  typeDigit,
  writeText,
} from '@/domain/auction/priceEntry';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import {
  AuctionActionButton,
  type AuctionActionButtonProps,
} from '@/flows/showcase/auction/button/AuctionActionButton';
import { usePersistFn } from '@/services/async/usePersistFn';
import { BidPriceInput } from './AuctionBidInput';
import { KeypadButton, KeypadDigit, KeypadRow } from './KeypadButton';
import { SHEET_HEIGHT } from './rowHeight';

interface AuctionBidPriceKeypadProps extends Pick<AuctionActionButtonProps, 'hasLeapt'> {
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  currentPrice: number;
  bidButtonText: string;
  bidButtonRest?: Readonly<SharedValue<number>>;
  isBidLoading: boolean;
  isBidButtonDisabled: boolean;
  autoFocusPriceInput?: boolean;
  /** Called with the typed price, or without one to bid the price on the bid button. */
  onBid: (price?: number) => void;
  onClose: () => void;
}

const digitRows = [
  [1, 2, 3],
  [4, 5, 6],
  [7, 8, 9],
];

/** A keypad to bid any whole price above the current one. */
export const AuctionBidPriceKeypad = ({
  style,
  currentPrice,
  bidButtonText,
  bidButtonRest,
  hasLeapt,
  isBidLoading,
  isBidButtonDisabled,
  autoFocusPriceInput,
  onBid,
  onClose,
}: AuctionBidPriceKeypadProps) => {
  const [entry, setEntry] = useState<PriceEntry>(emptyEntry);
  const price = priceOfEntry(entry);
  const isValid = price !== undefined && price > currentPrice;
  const isFull = entry.text.length >= MAX_DIGITS;

  const type = usePersistFn((digit: number) => setEntry((before) => typeDigit(before, digit)));
  const backspace = () => setEntry(deleteBackward);
  const bidTyped = () => {
    if (isValid && !isBidLoading) onBid(price);
  };
  return (
    <Animated.View style={[{ height: SHEET_HEIGHT }, style]}>
      <BidPriceInput
        editable
        placeholder="Enter Amount"
        textInputEditable
        text={entry.text}
        price={price}
        selection={entry.selection}
        errorMsg={
          price === undefined || isValid
            ? undefined
            : `Bid must be higher than ${priceFormatter.format(currentPrice)}`
        }
        isValid={isValid}
        isBidding={isBidLoading}
        autoFocus={autoFocusPriceInput}
        onChangeText={(written) => setEntry((before) => writeText(before, written))}
        onSelectionChange={(selection) => setEntry(({ text }) => ({ text, selection }))}
        onBackspace={backspace}
        onPressBid={bidTyped}
        style={styles.field}
      />
      {digitRows.map((digits) => (
        <KeypadRow key={digits[0]}>
          {digits.map((digit) => (
            <KeypadDigit key={digit} digit={digit} disabled={isFull} onDigit={type} />
          ))}
        </KeypadRow>
      ))}
      <KeypadRow>
        <KeypadButton text="Close" onPress={onClose} />
        <KeypadDigit digit={0} disabled={isFull} onDigit={type} />
        <View style={styles.bid}>
          <AuctionActionButton
            text={bidButtonText}
            hasLeapt={hasLeapt}
            rest={bidButtonRest}
            loading={isBidLoading}
            disabled={isBidButtonDisabled}
            hideTextWhenLoading
            isSmall
            onPress={() => onBid()}
          />
        </View>
      </KeypadRow>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ field: { marginBottom: 5 }, bid: { flex: 1 } });
