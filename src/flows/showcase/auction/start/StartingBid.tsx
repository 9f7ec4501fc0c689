import { useContext, useState } from 'react';
import { StyleSheet, TextInput, TouchableOpacity } from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { BottomSheetContext } from '@/components/sheets/BottomSheetContext';
import { readStartingBid } from '@/domain/auction/startingBid';
import { joinThousands } from '@/domain/basics/joinThousands';
import { priceFormatter } from '@/domain/listing/priceFormatter';

interface StartingBidProps {
  price: number;
  /** Answers whether the auction may start there, and tells the host why not. */
  check: (price: number) => boolean;
  /** Takes the place of a refused price. */
  lowest: number;
  onChange: (price: number) => void;
}

/** A sheet's place with room for the keyboard. */
const RAISED = 2;

/** The price before the first bid; a tap makes it a field. */
export const StartingBid = ({ price, check, lowest, onChange }: StartingBidProps) => {
  const sheet = useContext(BottomSheetContext);
  const { primaryDarkColor } = useTheme().colors;
  const [text, setText] = useState<string>();

  const edit = () => {
    const begin = () => setText(String(price));
    if (sheet) sheet.snapTo(RAISED, begin);
    else begin();
  };
  const commit = () => {
    const typed = readStartingBid(text ?? '', price);
    const isAccepted = check(typed);
    onChange(isAccepted ? typed : lowest);
    setText(isAccepted ? undefined : String(lowest));
    if (isAccepted) sheet?.snapTo(RAISED);
  };
  if (text !== undefined)
    return (
      <TextInput
        autoFocus
        aria-label="Starting Bid"
        value={`$${text}`}
        onChangeText={(written) => setText(joinThousands(written.replaceAll('$', '')))}
        onBlur={commit}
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
