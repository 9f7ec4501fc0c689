import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { useFieldFocus } from '@/components/forms/useFieldFocus';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { ClearButton } from './ClearButton';
import { WiredSearchCloseButton } from './WiredSearchCloseButton';

export interface SearchBarLook {
  placeholder?: string;
  /** For the whole row. */
  style?: StyleProp<ViewStyle>;
  /** For the rounded field. */
  contentContainerStyle?: StyleProp<ViewStyle>;
  searchIconColor?: string;
  /** The icon's colour while the field has the focus. */
  activeSearchIconColor?: string;
  closeButton?: boolean;
  autoFocus?: boolean;
  isLoading?: boolean;
  /** Shown after the field. */
  children?: ReactNode;
}
interface MobileSearchBarProps extends SearchBarLook {
  query: string;
  onQueryChange: (query: string) => void;
  onSearch?: () => void;
  /** Shown inside the field, before the text. */
  beforeText?: ReactNode;
  /** Shown inside the field, in place of the search or clear button. */
  afterText?: ReactNode;
}

const colorsOf = (isDarkMode: boolean, isFocused: boolean) =>
  isDarkMode
    ? { background: '#161A00', border: isFocused ? Colors.Lime : '#161A00', text: '#fff', icon: Colors.Lime }
    : { background: '#fff', border: '#000000', text: 'black', icon: undefined };

export const MobileSearchBar = ({
  query,
  onQueryChange,
  onSearch,
  beforeText,
  afterText,
  placeholder = 'Search',
  style,
  contentContainerStyle,
  searchIconColor,
  activeSearchIconColor,
  closeButton = false,
  autoFocus,
  isLoading = false,
  children,
}: MobileSearchBarProps) => {
  const { rpx } = useResponsiveContext();
  const { isFocused, focusProps } = useFieldFocus();
  const colors = colorsOf(useIsDarkMode(), isFocused);
  const iconColor = (isFocused ? activeSearchIconColor : undefined) ?? searchIconColor ?? colors.icon;
  // In the phone app, the search starts when the field loses the focus; in browsers, when the user presses Enter.
  const searchProps = Platform.OS === 'web' ? { onSubmitEditing: onSearch } : { onEndEditing: onSearch };
  const trailing = { marginLeft: rpx(5), marginRight: rpx(10) };
  const height = rpx(44);
  const icon = <SearchIcon size={rpx(24)} {...(iconColor && { fill: iconColor })} />;
  const ownButton = query ? (
    <ClearButton onPress={() => onQueryChange('')} style={trailing} />
  ) : onSearch ? (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Search"
      hitSlop={10}
      onPress={() => onSearch()}
      style={trailing}
    >
      {icon}
    </TouchableOpacity>
  ) : (
    <View style={trailing}>{icon}</View>
  );
  return (
    <View style={[styles.row, { paddingLeft: rpx(20), paddingRight: closeButton ? 0 : rpx(20) }, style]}>
      <View
        style={[
          styles.row,
          styles.field,
          {
            height,
            borderRadius: height / 2,
            paddingLeft: rpx(20),
            borderWidth: Math.max(rpx(1), 1),
            backgroundColor: colors.background,
            borderColor: colors.border,
          },
          contentContainerStyle,
        ]}
      >
        {beforeText}
        <TextInput
          value={query}
          onChangeText={onQueryChange}
          placeholder={placeholder}
          aria-label={placeholder}
          placeholderTextColor="#8C8C8C"
          returnKeyType="search"
          autoCorrect={false}
          autoFocus={autoFocus}
          {...focusProps}
          {...searchProps}
          style={[bareField, styles.text, { fontSize: rpx(14), color: colors.text }]}
        />
        {isLoading && (
          <ActivityIndicator
            size="small"
            style={[styles.spinner, { width: rpx(16), height: rpx(16), marginLeft: rpx(8) }]}
          />
        )}
        {afterText ?? ownButton}
      </View>
      {closeButton && <WiredSearchCloseButton />}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  text: { flex: 1, minWidth: 0, alignSelf: 'stretch', padding: 0, fontFamily: FontFamily.SemiBold },
  spinner: { transform: [{ scale: 0.8 }] },
});
