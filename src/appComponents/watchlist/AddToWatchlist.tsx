import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useTheme } from '@/components/look/useTheme';

const ribbon = 'M7 3.75h10A1.25 1.25 0 0 1 18.25 5v15.25L12 15.9l-6.25 4.35V5A1.25 1.25 0 0 1 7 3.75Z';
const icon = (shapes: (color: string | undefined) => ReactNode) =>
  drawIcon({ grid: [24, 24], size: [24, 24], shapes });

const InListIcon = icon((color) => (
  <>
    <Path d={ribbon} fill={color} />
    <LinePath d="M8.9 9.6l2.2 2.2 4-4" color="#000" width={1.8} />
  </>
));
const NotInListIcon = icon((color) => (
  <>
    <Path d={ribbon} fill="rgba(0, 0, 0, 0.5)" />
    <LinePath d={ribbon} color={color} width={1.8} />
    <LinePath d="M12 6.9v5.4M9.3 9.6h5.4" color={color} width={1.8} />
  </>
));

interface AddToWatchlistProps {
  added: boolean;
  loading: boolean;
  size: number;
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** The icon of the button that toggles a show on the watch list. */
export const AddToWatchlist = ({ added, loading, size, tintColor, style }: AddToWatchlistProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryLightColor } = useTheme().colors;
  const tint = tintColor ?? primaryLightColor;
  const box = [styles.box, { width: size, height: size }];
  if (loading)
    return (
      <View style={[box, style]}>
        <ActivityIndicator color={tint} />
      </View>
    );
  const Icon = added ? InListIcon : NotInListIcon;
  return (
    <View style={box}>
      {/* `drop-shadow` follows the icon's outline; a box shadow would be a square. */}
      <View style={[{ filter: `drop-shadow(0px 0px 4px ${tint})` }, style]}>
        <Icon size={rpx(24)} fill={tint} />
      </View>
    </View>
  );
};
export default AddToWatchlist;

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
