import { forOneUser } from '@/appComponents/login/SignedInOnly';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const NewPaymentMethodPage = wrapNavigatorScreen(
  forOneUser(lazy(() => import('./NewPaymentMethodPageContent'))),
  screenOptionsForLightMode({ title: 'Add Payment' }),
);
