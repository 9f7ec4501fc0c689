import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ShopIcon } from '@/components/navigation/bottomTabs/tabIcons';
import { type SortProps, WiredSearchSortButton } from './WiredSearchSortButton';

interface ShopHeaderProps extends SortProps {
  onSearchPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The top of the shop on phone layouts. */
export const ShopHeader = ({ onSearchPress, style, ...sort }: ShopHeaderProps) => {
  const { rpx, safeAreaInsets } = useAppLayoutContext();
  const frame = {
    marginTop: Math.max(safeAreaInsets.top, rpx(12)),
    paddingHorizontal: rpx(15),
    paddingBottom: rpx(8),
    gap: rpx(12),
  };
  return (
    <View style={[styles.row, frame, style]}>
      <ShopIcon color={Colors.Lime} active scale={24 / 18} />
      <Typography.Text
        role="heading"
        family="sequel100Black65"
        size={rpx(24)}
        lineHeight={rpx(32)}
        color={Colors.Lime}
        style={styles.title}
      >
        Shop
      </Typography.Text>
      <WiredSearchSortButton {...sort} />
      <TouchableOpacity accessibilityRole="button" aria-label="Search" hitSlop={10} onPress={onSearchPress}>
        <SearchIcon size={rpx(27)} fill={Colors.Lime} />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
