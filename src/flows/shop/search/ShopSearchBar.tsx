import { type StyleProp, StyleSheet, TextInput, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { bareField } from '@/components/forms/bareField';
import { useFieldFocus } from '@/components/forms/useFieldFocus';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ClearButton } from '@/components/search/ClearButton';

interface ShopSearchBarProps {
  query: string;
  placeholder?: string;
  onQueryChange: (query: string) => void;
  onSearch: () => void;
  /** Whether "Search" can be pressed. By default it can if there is any text. */
  canSearch?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ShopSearchBar = ({
  query,
  placeholder = 'Search',
  onQueryChange,
  onSearch,
  canSearch = Boolean(query),
  style,
}: ShopSearchBarProps) => {
  const { rpx } = useResponsiveContext();
  const { isFocused, focusProps } = useFieldFocus();
  const field = {
    height: rpx(44),
    borderRadius: rpx(22),
    borderWidth: Math.max(1, rpx(1)),
    borderColor: isFocused ? Colors.Lime : Colors.Gray2,
    paddingHorizontal: rpx(10),
    gap: rpx(8),
  };
  const button = {
    height: rpx(23),
    borderRadius: rpx(12),
    paddingHorizontal: rpx(10),
    backgroundColor: canSearch ? Colors.Lime : Colors.Gray2,
  };
  return (
    <View style={[styles.row, field, style]}>
      <ClearButton onPress={() => onQueryChange('')} />
      <TextInput
        value={query}
        onChangeText={onQueryChange}
        onSubmitEditing={onSearch}
        placeholder={placeholder}
        aria-label={placeholder}
        placeholderTextColor="#8C8C8C"
        returnKeyType="search"
        autoCorrect={false}
        autoFocus
        {...focusProps}
        style={[bareField, styles.text]}
      />
      <TouchableOpacity
        accessibilityRole="button"
        disabled={!canSearch}
        hitSlop={10}
        onPress={onSearch}
        style={[styles.button, button]}
      >
        <Typography.Text semiBold size={rpx(12)} color={canSearch ? 'rgba(38, 38, 38, 1)' : Colors.Gray1}>
          Search
        </Typography.Text>
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    padding: 0,
    fontFamily: 'Montserrat-SemiBold',
    fontSize: 14,
    color: '#fff',
  },
  button: { justifyContent: 'center' },
});
