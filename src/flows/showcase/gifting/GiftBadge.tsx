import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, Path, RadialGradient, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';

interface GiftBadgeProps {
  /** Diameter of the whole badge. */
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A gift box on a white disc, shown between the pictures of a gift and of its giver or receiver. */
export const GiftBadge = ({ size, style }: GiftBadgeProps) => {
  const [id, paint] = useUniqueSvgElementId();
  return (
    <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <Svg width={size * 0.6} height={size * 0.6} viewBox="0 0 24 24" fill="none">
        <Defs>
          <RadialGradient id={id} cx="6" cy="5" rx="20" ry="20" gradientUnits="userSpaceOnUse">
            <Stop offset="0%" stopColor="#9B4DFF" />
            <Stop offset="100%" stopColor="#17C3B2" />
          </RadialGradient>
        </Defs>
        <Path
          d="M3 13h8v9H5a2 2 0 0 1-2-2ZM13 13h8v7a2 2 0 0 1-2 2h-6ZM2 7.5A1.5 1.5 0 0 1 3.5 6H11v5H2ZM13 6h7.5A1.5 1.5 0 0 1 22 7.5V11h-9ZM11.2 5.5C9.9 2.7 8.5 1.6 7.2 1.6a2 2 0 0 0 0 3.9ZM12.8 5.5C14.1 2.7 15.5 1.6 16.8 1.6a2 2 0 0 1 0 3.9Z"
          fill={paint}
        />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    ...Shadow1Style,
  },
});
