import { TouchableOpacity } from 'react-native';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { Pill } from '@/appComponents/coupons/Pill';
import { usePromoCodeNavigation } from './usePromoCodeNavigation';

const PlusIcon = (props: SvgProps) => (
  <Svg {...props} viewBox="0 0 24 24">
    <Path d="M11 6h2v12h-2zM6 11h12v2H6z" fill="black" />
  </Svg>
);

export const WiredEnterNewPromoCodeHeaderRightButton = () => {
  const navigation = usePromoCodeNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Enter a promo code"
      onPress={() => navigation.push('_promoCode_enterNew')}
      style={{ paddingVertical: 4, paddingRight: 10 }}
    >
      <Pill Icon={PlusIcon} style={{ width: 50 }} />
    </TouchableOpacity>
  );
};
