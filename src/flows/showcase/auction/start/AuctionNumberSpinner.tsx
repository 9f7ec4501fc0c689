import { type StyleProp, StyleSheet, TextInput, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { bareField } from '@/components/forms/bareField';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { clamp, isNum, num2Str, numValOrDefault } from '@/domain/auction/numbers';
import { readAmount } from '@/domain/basics/readAmount';
import { DecreaseButton, IncreaseButton } from './SpinButton';
import { useTypedNumber } from './useTypedNumber';

const sizes = {
  small: { height: 24, buttonWidth: 25, radius: 3 },
  medium: { height: 32, buttonWidth: 34, radius: 5 },
  large: { height: 42, buttonWidth: 45, radius: 8 },
};
const GROW = { duration: 200, easing: Easing.inOut(Easing.linear) };

interface AuctionNumberSpinnerProps {
  value?: number;
  min?: number;
  max?: number;
  step?: number;
  size?: keyof typeof sizes;
  rounded?: boolean;
  borderWidth?: number;
  inputWidth?: number;
  /** Widens the spinner to `maxWidth` while the text field has the focus. */
  expandOnFocus?: boolean;
  maxWidth?: number;
  editable?: boolean;
  disabled?: boolean;
  selectOnFocus?: boolean;
  clearOnFocus?: boolean;
  inputTextColor?: string;
  inputBgColor?: string;
  borderColor?: string;
  placeholder?: string;
  /** What the number means, for screen readers. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  onChange?: (value: number) => void;
}

/** A text field for a whole number, between a button to decrease it and one to increase it. */
export const AuctionNumberSpinner = ({
  value,
  min,
  max,
  step = 1,
  size = 'large',
  rounded,
  borderWidth: givenBorder,
  inputWidth,
  expandOnFocus,
  maxWidth,
  editable = true,
  disabled = false,
  selectOnFocus,
  clearOnFocus,
  inputTextColor = Colors.Black,
  inputBgColor = '#F5F5F5',
  borderColor = Colors.Gray5,
  placeholder,
  label,
  style,
  onChange,
}: AuctionNumberSpinnerProps) => {
  const { height, buttonWidth, radius } = sizes[size];
  const borderWidth = numValOrDefault(givenBorder, 1, (width) => width >= 0);
  const textWidth = numValOrDefault(inputWidth, buttonWidth, (width) => width > 0);
  const ownWidth = 2 * buttonWidth + textWidth + 2 * borderWidth;
  const openWidth = numValOrDefault(maxWidth, ownWidth, (width) => width > ownWidth);
  const canExpand = Boolean(expandOnFocus) && !disabled && openWidth > ownWidth;

  const width = useSharedValue(ownWidth);
  const grown = useAnimatedStyle(() => ({ width: width.value }));

  const change = (next: number) => {
    const limited = clamp(next, min, max);
    if (limited !== value) onChange?.(limited);
  };
  const { text, type, leave } = useTypedNumber({
    value,
    read: (typed, before) => {
      const number = Math.trunc(readAmount(typed));
      return isNum(number) ? number : before;
    },
    onChange: (next) => isNum(next) && change(next),
  });
  const press = (next: number) => {
    leave();
    change(next);
  };
  const focus = () => {
    if (clearOnFocus) type('');
    if (canExpand) width.value = withTiming(openWidth, GROW);
  };
  const blur = () => {
    width.value = withTiming(ownWidth, GROW);
    leave();
  };
  const current = isNum(value) ? value : 0;
  return (
    <Animated.View
      style={[
        styles.box,
        {
          height: height + 2 * borderWidth,
          borderWidth,
          borderColor,
          borderRadius: rounded ? height / 2 : radius,
          opacity: disabled ? 0.5 : 1,
        },
        style,
        grown,
      ]}
    >
      <DecreaseButton
        width={buttonWidth}
        disabled={disabled || clamp(current, min) === min}
        onPress={() => press(current - step)}
      />
      <TextInput
        value={text ?? num2Str(value)}
        aria-label={label}
        onChangeText={(written) => type(written.replace(/[^\d.,]/g, ''))}
        onFocus={focus}
        onBlur={blur}
        editable={editable && !disabled}
        selectTextOnFocus={selectOnFocus}
        placeholder={placeholder}
        keyboardType="number-pad"
        returnKeyType="done"
        style={[
          bareField,
          styles.text,
          {
            color: inputTextColor,
            backgroundColor: inputBgColor,
            borderColor,
            borderLeftWidth: borderWidth,
            borderRightWidth: borderWidth,
          },
        ]}
      />
      <IncreaseButton
        width={buttonWidth}
        disabled={disabled || clamp(current, undefined, max) === max}
        onPress={() => press(current + step)}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', overflow: 'hidden', backgroundColor: Colors.White },
  text: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    textAlign: 'center',
    fontFamily: FontFamily.Medium,
    fontSize: 15,
  },
});
