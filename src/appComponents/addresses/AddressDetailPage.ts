import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const AddressDetailPage = wrapLazyNavigatorScreen(
  lazy(() => import('./AddressDetailPageContent')),
  ({ route: { params } }) =>
    screenOptionsForLightMode({ title: params?.existing ? 'Edit address' : 'Add address' }),
);
