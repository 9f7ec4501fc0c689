import { type Ref, useState } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { CheckmarkIcon } from '@/components/icons/CheckmarkIcon';
import { ErrorCircleIcon } from '@/components/icons/ErrorCircleIcon';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { bareField } from './bareField';
import { kErrorRed } from './kErrorRed';
import { spx } from './spx';
import { useFieldFocus } from './useFieldFocus';

type ControlColor = string | ((invalidShown: boolean, focused: boolean) => string);

export interface TextControlProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  scaled?: Rpx;
  status?: 'loading' | 'valid' | 'invalid';
  /** Shows that the text is invalid only once the user has left the field. */
  errorOnTheFlyDisabled?: boolean;
  editableWhileLoading?: boolean;
  showValidStatus?: boolean;
  backgroundColor?: ControlColor;
  borderColor?: ControlColor;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  statusStyle?: StyleProp<ViewStyle>;
}

const defaultBackground = (invalidShown: boolean, focused: boolean) => {
  if (invalidShown) return 'rgba(228, 255, 95, 0.02)';
  return focused ? 'rgba(228, 255, 95, 0.15)' : '#353535';
};
const defaultBorder = (invalidShown: boolean, focused: boolean) => {
  if (invalidShown) return kErrorRed;
  return focused ? Colors.Lime : 'transparent';
};

export const TextControl = ({
  scaled = spx,
  status,
  errorOnTheFlyDisabled = false,
  editableWhileLoading = false,
  showValidStatus = true,
  backgroundColor = defaultBackground,
  borderColor = defaultBorder,
  style,
  inputStyle,
  statusStyle,
  onFocus,
  onBlur,
  ...field
}: TextControlProps) => {
  const { isFocused, focusProps } = useFieldFocus({ onFocus, onBlur });
  const [everFocused, setEverFocused] = useState(false);
  if (isFocused && !everFocused) setEverFocused(true);
  const invalidShown = status === 'invalid' && (!errorOnTheFlyDisabled || (!isFocused && everFocused));
  const colorOf = (color: ControlColor) =>
    typeof color === 'function' ? color(invalidShown, isFocused) : color;
  const mark = { width: scaled(24), height: scaled(25) };
  return (
    <View
      style={[
        styles.box,
        {
          height: scaled(44),
          borderRadius: scaled(8),
          backgroundColor: colorOf(backgroundColor),
          borderColor: colorOf(borderColor),
        },
        style,
      ]}
    >
      <TextInput
        aria-label={field.placeholder}
        aria-invalid={invalidShown}
        keyboardAppearance="dark"
        placeholderTextColor="#8C8C8C"
        selectionColor={Colors.Lime}
        editable={status !== 'loading' || editableWhileLoading}
        {...field}
        {...focusProps}
        style={[
          bareField,
          styles.text,
          { fontSize: scaled(14), paddingLeft: scaled(14), paddingRight: scaled(status ? 47 : 14) },
          inputStyle,
        ]}
      />
      <View style={[styles.status, { width: scaled(42) }, statusStyle]}>
        {status === 'loading' && <ActivityIndicator size="small" color="#8c8c8c" />}
        {status === 'valid' && showValidStatus && <CheckmarkIcon {...mark} />}
        {invalidShown && <ErrorCircleIcon {...mark} fill={kErrorRed} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden', borderWidth: 1 },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    paddingVertical: 0,
    fontFamily: FontFamily.SemiBold,
    color: 'white',
    backgroundColor: 'transparent',
  },
  status: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
