import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const SelectPaymentMethodPage = wrapNavigatorScreen(
  lazy(() => import('./SelectPaymentMethodPageContent')),
  screenOptionsForLightMode({ title: 'Select Payment' }),
);
