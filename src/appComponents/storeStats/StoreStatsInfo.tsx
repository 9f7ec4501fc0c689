import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { UserInterfaceStyle } from '@/components/layout/UserInterfaceIdiomProvider';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface StoreStatsLook {
  /** `bgCss` adds styles to each cell, `textCss` to its texts. */
  bgCss?: StyleProp<ViewStyle>;
  textCss?: StyleProp<TextStyle>;
  userInterfaceStyle?: UserInterfaceStyle;
}
export interface StoreStatsInfoProps extends StoreStatsLook {
  shippingSpeed?: string;
  hrsViewed?: string;
  productSold?: string;
}

/** A store's shipping speed, hours live and number of items sold. */
export const StoreStatsInfo = ({
  shippingSpeed = '--',
  hrsViewed,
  productSold = '--',
  bgCss,
  textCss,
  userInterfaceStyle = 'light',
}: StoreStatsInfoProps) => {
  const isDark = userInterfaceStyle === 'dark';
  const cells = [
    ['SHIPPING SPEED', shippingSpeed],
    ['HOURS LIVE', hrsViewed === undefined ? '--' : `${hrsViewed} Hrs`],
    ['ITEMS SOLD', productSold],
  ];
  return (
    <View style={styles.row}>
      {cells.map(([title, value]) => (
        <View key={title} style={[styles.cell, isDark ? styles.dark : styles.light, bgCss]}>
          <Typography.Label
            numberOfLines={1}
            adjustsFontSizeToFit
            color={isDark ? Colors.Gray8 : Colors.Gray12}
            style={[styles.title, textCss]}
          >
            {title}
          </Typography.Label>
          <Typography.Text bold numberOfLines={1} color={isDark ? 'white' : 'black'} style={textCss}>
            {value}
          </Typography.Text>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  cell: {
    flex: 1,
    minHeight: 50,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  light: { backgroundColor: 'white', borderWidth: 1, borderColor: Colors.Gray6 },
  dark: { backgroundColor: Colors.Gray1 },
  title: { fontSize: 10, lineHeight: 14 },
});
