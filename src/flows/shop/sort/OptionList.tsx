import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ProductSort } from '@/flows/shop/GlobalShoppingContext';
import type { SortOption } from './kProductSearchSortOptions';

const isSame = (one: ProductSort | null, other: ProductSort | null) =>
  one?.sortBy === other?.sortBy && one?.sortOrder === other?.sortOrder;

const Check = drawIcon({
  grid: [20, 20],
  size: [20, 20],
  fill: Colors.Gray1,
  shapes: (color) => <LinePath d="M5.8 10.3l2.9 2.9 5.5-5.9" color={color} width={2} />,
});
const ringColors = ['rgba(125, 125, 125, 0.15)', 'rgba(221, 221, 221, 0.35)'] as const;

const Marker = ({ isMarked }: { isMarked: boolean }) => {
  const size = useResponsiveContext().rpx(20);
  const disc = { width: size, height: size, borderRadius: size / 2 };
  return isMarked ? (
    <View style={[disc, styles.marked]}>
      <Check size={size} />
    </View>
  ) : (
    <GradientBorder colors={ringColors} innerBgColor="#000" borderRadius={size / 2} style={disc} />
  );
};

interface OptionListProps {
  options: SortOption[];
  value: ProductSort | null;
  onChange: (value: ProductSort | null) => void;
}

/** Radio buttons to choose the sort order. */
export const OptionList = ({ options, value, onChange }: OptionListProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View role="radiogroup" style={[styles.box, { margin: rpx(15), borderRadius: rpx(8) }]}>
      {options
        .filter(({ hidden }) => !hidden)
        .map((option, place) => {
          const isMarked = isSame(option.value, value);
          return (
            <TouchableOpacity
              key={option.key}
              accessibilityRole="radio"
              aria-checked={isMarked}
              onPress={() => !isMarked && onChange(option.value)}
              style={[
                styles.row,
                { height: rpx(50), paddingHorizontal: rpx(15) },
                place > 0 && styles.divided,
              ]}
            >
              <Typography.Text semiBold size={rpx(14)} color="#f3f3f4">
                {option.label}
              </Typography.Text>
              <Marker isMarked={isMarked} />
            </TouchableOpacity>
          );
        })}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { backgroundColor: 'rgba(99,99,99,0.4)' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  divided: { borderTopWidth: 1, borderTopColor: 'rgba(99, 99, 99, 0.4)' },
  marked: { backgroundColor: Colors.Lime },
});
