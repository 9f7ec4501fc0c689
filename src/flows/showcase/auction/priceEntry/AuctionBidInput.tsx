import { useRef } from 'react';
import { type StyleProp, StyleSheet, TextInput, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import type { PriceEntry } from '@/domain/auction/priceEntry';
import { ActionButton } from '@/flows/showcase/auction/ActionButton';
import { BidButtonContent } from './BidButtonContent';

interface BidPriceInputProps {
  editable?: boolean;
  /** Also accepts text from a hardware keyboard. */
  textInputEditable?: boolean;
  selection?: PriceEntry['selection'];
  noBackspace?: boolean;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  text?: string;
  /** The price that was read from the text. */
  price?: number;
  placeholder?: string;
  errorMsg?: string;
  isValid?: boolean;
  isBidding?: boolean;
  onPress?: () => void;
  onPressBid?: () => void;
  onSelectionChange?: (selection: PriceEntry['selection']) => void;
  onBackspace?: () => void;
  onChangeText?: (text: string) => void;
}

const FAINT = 'rgba(255, 255, 255, 0.7)';

/** The row in which a price is typed, or a button that leads there. */
export const BidPriceInput = ({
  editable,
  textInputEditable,
  selection,
  noBackspace,
  autoFocus,
  style,
  text,
  price,
  placeholder = 'Enter',
  errorMsg,
  isValid,
  isBidding,
  onPress,
  onPressBid,
  onSelectionChange,
  onBackspace,
  onChangeText,
}: BidPriceInputProps) => {
  const field = useRef<TextInput>(null);
  const deleteDigit = () => {
    onBackspace?.();
    field.current?.focus();
  };
  return (
    <ActionButton
      role="menuitem"
      style={style}
      onPress={onPress}
      activeTouchOpacity={editable ? 1 : undefined}
    >
      {editable ? (
        <TextInput
          ref={field}
          aria-label="Your price"
          value={text}
          placeholder={placeholder}
          placeholderTextColor={FAINT}
          selection={selection}
          onSelectionChange={({ nativeEvent }) => onSelectionChange?.(nativeEvent.selection)}
          onChangeText={onChangeText}
          onSubmitEditing={onPressBid}
          readOnly={!textInputEditable}
          showSoftInputOnFocus={false}
          inputMode="none"
          autoFocus={autoFocus}
          style={[bareField, styles.field]}
        />
      ) : (
        <Typography.Text align="center" size={16} color={FAINT} style={styles.fill}>
          {placeholder}
        </Typography.Text>
      )}
      {Boolean(errorMsg) && (
        <Typography.Text size={10} lineHeight={12} color="rgba(255, 255, 255, 0.5)" style={styles.error}>
          {errorMsg}
        </Typography.Text>
      )}
      <View style={styles.end}>
        {!noBackspace && editable && Boolean(text) && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Delete"
            onPress={deleteDigit}
            hitSlop={8}
          >
            <Typography.Text size={18} color={Colors.White}>
              ⌫
            </Typography.Text>
          </TouchableOpacity>
        )}
        <BidButtonContent
          disabled={!price || price < 0 || !isValid || isBidding}
          isLoading={isBidding}
          onPress={onPressBid}
        />
      </View>
    </ActionButton>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: 84,
    paddingVertical: 0,
    color: Colors.White,
    fontFamily: FontFamily.Bold,
    fontSize: 16,
    textAlign: 'center',
  },
  error: { position: 'absolute', left: 0, right: 0, bottom: 3, textAlign: 'center' },
  end: { position: 'absolute', right: 14, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
