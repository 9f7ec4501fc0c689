import { StyleSheet, TextInput, View } from 'react-native';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { bareField } from './bareField';
import { focusRing } from './focusRing';
import { useFieldColors } from './useFieldColors';
import { useFieldFocus } from './useFieldFocus';

interface SelectListSearchProps {
  value: string;
  onChangeText: (text: string) => void;
}

export const SelectListSearch = (props: SelectListSearchProps) => {
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  const colors = useFieldColors();
  const { isFocused, focusProps } = useFieldFocus();
  return (
    <View
      style={[
        {
          height: rpx(40),
          marginVertical: rpx(10),
          marginHorizontal: rpx(15),
          borderRadius: rpx(20),
          backgroundColor: isDarkMode ? colors.fill : Colors.Gray6,
        },
        isFocused && focusRing(colors.focus),
      ]}
    >
      <TextInput
        {...props}
        {...focusProps}
        placeholder="Search..."
        aria-label="Search"
        placeholderTextColor={colors.hint}
        selectionColor={colors.focus}
        returnKeyType="search"
        autoCorrect={false}
        style={[
          bareField,
          styles.text,
          { paddingHorizontal: rpx(15), fontSize: rpx(14), color: colors.text },
        ]}
      />
    </View>
  );
};

const styles = StyleSheet.create({ text: { flex: 1, fontFamily: FontFamily.Medium } });
