import { TouchableOpacity } from 'react-native';
import { Pill } from '@/appComponents/coupons/Pill';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { usePromoCodeNavigation } from './usePromoCodeNavigation';

const MyPromosButton = () => {
  const navigation = usePromoCodeNavigation();
  if (!useCurrentUserId()) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => navigation.push('_promoCode_myPromoList')}
      style={{ paddingRight: 10 }}
    >
      <Pill text="My Promos" style={{ paddingHorizontal: 8 }} />
    </TouchableOpacity>
  );
};

export const RelatedPromoCodePage = wrapLazyNavigatorScreen(
  lazy(() => import('./RelatedPromoCodePageContent')),
  { title: 'Promo Codes', headerRight: () => <MyPromosButton /> },
);
