import { useContext } from 'react';
import { StyleSheet, TextInput, TouchableOpacity } from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { BottomSheetContext } from '@/components/sheets/BottomSheetContext';
import { SheetDragContext } from '@/components/sheets/SheetDragContext';
import { readStartingBid } from '@/domain/auction/startingBid';
import { joinThousands } from '@/domain/basics/joinThousands';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { useTypedNumber } from './useTypedNumber';

interface StartingBidProps {
  price: number;
  onChange: (price: number) => void;
}

/** The sheet's snap point that leaves room for the keyboard. */
const RAISED = 2;

/** The starting price. A press turns it into a text field. */
export const StartingBid = ({ price, onChange }: StartingBidProps) => {
  const sheet = useContext(BottomSheetContext);
  const { primaryDarkColor } = useTheme().colors;
  const isOpen = useContext(SheetDragContext)?.isOpen;
  const { text, type, leave } = useTypedNumber({ value: price, read: readStartingBid, onChange });

  const edit = () => {
    const begin = () => type(String(price));
    if (sheet) sheet.snapTo(RAISED, begin);
    else begin();
  };
  if (text !== undefined)
    return (
      <TextInput
        autoFocus
        aria-label="Starting Bid"
        value={`$${text}`}
        onChangeText={(written) => type(joinThousands(written.replaceAll('$', '')))}
        onBlur={() => {
          leave();
          // If the auction has started meanwhile, the sheet is closing: don't reopen it.
          if (isOpen) sheet?.snapTo(RAISED);
        }}
        keyboardType="decimal-pad"
        returnKeyType="done"
        style={[bareField, styles.price, styles.field]}
      />
    );
  return (
    <TouchableOpacity accessibilityRole="button" onPress={edit} style={styles.line}>
      <Typography.Text size={22} lineHeight={32} bold color={primaryDarkColor}>
        {priceFormatter.format(price)}
      </Typography.Text>
      <Typography.Text size={14} lineHeight={32} semiBold color={primaryDarkColor}>
        Edit
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, height: 40 },
  price: { height: 40, paddingVertical: 0, fontFamily: FontFamily.Bold, fontSize: 22, color: Colors.Black },
  field: { borderBottomWidth: 2, borderBottomColor: Colors.Purple },
});
