import { memo } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import { bareField } from '@/components/forms/bareField';
import { focusRing } from '@/components/forms/focusRing';
import { useFieldFocus } from '@/components/forms/useFieldFocus';
import { ClearIcon } from '@/components/icons/ClearIcon';
import { KvrOutlineIcon } from '@/components/icons/KvrOutlineIcon';
import { SearchAltIcon } from '@/components/icons/SearchAltIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Neutrals } from '@/components/look/Neutrals';
import { Shadow2 } from '@/components/look/Shadow2';
import { useTheme } from '@/components/look/useTheme';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

interface SearchBarProps extends Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  /** The text of the field, updated on every keystroke. */
  text: BehaviorSubject<string>;
  placeholder?: string;
  allowClear?: boolean;
  loading?: boolean;
  hideIcon?: boolean;
  iconColor?: string;
  inputStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export const SearchBar = memo(
  ({
    text,
    placeholder = 'Search...',
    allowClear = false,
    loading = false,
    hideIcon = false,
    iconColor,
    inputStyle,
    style,
    onFocus,
    onBlur,
  }: SearchBarProps) => {
    const { rpx } = useResponsiveContext();
    const { primaryDarkColor } = useTheme().colors;
    const [value, setValue] = useBehaviorSubject(text);
    const { isFocused, focusProps } = useFieldFocus({ onFocus, onBlur });
    const hasIcon = !loading && !hideIcon;
    const color = iconColor ?? primaryDarkColor;
    return (
      <Shadow2
        style={[
          styles.bar,
          { height: rpx(40), borderRadius: rpx(5) },
          Platform.OS === 'android' && styles.androidEdge,
          isFocused && focusRing(color),
          style,
        ]}
      >
        {allowClear && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Clear"
            hitSlop={10}
            onPress={() => setValue('')}
            style={[styles.clear, { marginLeft: rpx(10), width: rpx(20) }]}
          >
            {value ? <ClearIcon fill="#8C8C8C" /> : <KvrOutlineIcon fill="#8C8C8C" />}
          </TouchableOpacity>
        )}
        <TextInput
          value={value}
          onChangeText={setValue}
          placeholder={placeholder}
          aria-label={placeholder}
          placeholderTextColor={Neutrals.Gray3}
          returnKeyType="search"
          autoCorrect={false}
          {...focusProps}
          style={[
            bareField,
            styles.text,
            { fontSize: rpx(12), marginLeft: rpx(10), paddingRight: hasIcon ? rpx(39) : rpx(10) },
            inputStyle,
          ]}
        />
        {loading ? (
          <ActivityIndicator
            size="small"
            color={color}
            style={[styles.spinner, { marginRight: rpx(10.5) }]}
          />
        ) : (
          hasIcon && (
            <TouchableOpacity
              aria-hidden
              focusable={false}
              onPress={Keyboard.dismiss}
              style={[styles.icon, { paddingVertical: rpx(10.5), paddingHorizontal: rpx(10) }]}
            >
              <SearchAltIcon size={rpx(19)} fill={color} />
            </TouchableOpacity>
          )
        )}
      </Shadow2>
    );
  },
);

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  androidEdge: { borderWidth: 1, borderColor: Colors.Gray10 },
  clear: { alignItems: 'center', justifyContent: 'center' },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    fontFamily: FontFamily.SemiBold,
    color: '#000',
  },
  spinner: { transform: [{ scale: 0.8 }] },
  icon: { position: 'absolute', right: 0 },
});
