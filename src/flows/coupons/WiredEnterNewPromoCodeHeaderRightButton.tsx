/*
 * Pushes the page for entering a new promo code when its plus-shaped pill is pressed, onto the
 * stack that holds the calling page.
 */
import { TouchableOpacity } from 'react-native';
import { Pill } from '@/appComponents/coupons/Pill';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { Colors } from '@/components/look/Colors';
import { usePromoCodeNavigation } from './usePromoCodeNavigation';

/**
 * `Pill` takes a component, not an element. Declared out here, it keeps one identity, so a render
 * doesn't remount the icon.
 */
const Plus = () => <PlusIcon size={18} fill={Colors.Black} />;

export const WiredEnterNewPromoCodeHeaderRightButton = () => {
  const navigation = usePromoCodeNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Enter a promo code"
      onPress={() => navigation.push('_promoCode_enterNew')}
      style={{ paddingVertical: 4, paddingRight: 10 }}
    >
      <Pill Icon={Plus} style={{ width: 50 }} />
    </TouchableOpacity>
  );
};
