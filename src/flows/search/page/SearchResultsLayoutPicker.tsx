/*
 * Offers the two result layouts as a pair of icon buttons that behave as a radio group. It keeps
 * no state: the parent passes the selected layout and learns of a new choice through onChange.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

type LayoutType = 'list' | 'grid';

interface SearchResultsLayoutPickerProps {
  selected: LayoutType;
  onChange?: (type: LayoutType) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Path data is in units of the 20 by 20 grid. Grey is the default fill, which the selected button
 * replaces with lime.
 */
const icon = (d: string) =>
  drawIcon({
    grid: [20, 20],
    size: [20, 20],
    fill: '#8C8C8C',
    shapes: (color) => <Path d={d} fill={color} />,
  });
/**
 * Four squares of 7 with a gap of 2 between them, spanning 2 to 18 in both directions.
 */
const IconGrid = icon('M2 2h7v7H2zM11 2h7v7h-7zM2 11h7v7H2zM11 11h7v7h-7z');
/**
 * Three bars, each 16 wide and 3 high, spaced 2.5 apart.
 */
const IconBars = icon('M2 3h16v3H2zM2 8.5h16v3H2zM2 14h16v3H2z');

const choices = [
  { type: 'grid', label: 'Show as a grid', Icon: IconGrid },
  { type: 'list', label: 'Show as a list', Icon: IconBars },
] as const;

/**
 * Pressing the layout that is already selected doesn't call onChange.
 */
export const SearchResultsLayoutPicker = ({ selected, onChange, style }: SearchResultsLayoutPickerProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View role="radiogroup" style={[styles.row, style]}>
      {choices.map(({ type, label, Icon }) => (
        <TouchableOpacity
          key={type}
          accessibilityRole="radio"
          aria-label={label}
          aria-checked={type === selected}
          onPress={() => type !== selected && onChange?.(type)}
          style={{ padding: rpx(5) }}
        >
          <Icon size={rpx(20)} {...(type === selected && { fill: Colors.Lime })} />
        </TouchableOpacity>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end' } });
