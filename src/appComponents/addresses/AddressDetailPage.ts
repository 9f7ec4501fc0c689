import { forOneUser } from '@/appComponents/login/SignedInOnly';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const AddressDetailPage = wrapLazyNavigatorScreen(
  forOneUser(lazy(() => import('./AddressDetailPageContent'))),
  ({ route: { params } }) =>
    screenOptionsForLightMode({ title: params?.existing ? 'Edit address' : 'Add address' }),
);
