import type { StateSelectParams } from '@/appComponents/addresses/AddressParamList';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

const StateList = lazy(() => import('@/appComponents/addresses/StateSelectPageContent'));

/** The only light page of the application: the others are dark. */
const SelectState = (params: StateSelectParams) => (
  <UserInterfaceIdiomProvider name="seller-application" userInterfaceStyle="light">
    <StateList {...params} />
  </UserInterfaceIdiomProvider>
);

export const SelectStatePage = wrapLazyNavigatorScreen(
  SelectState,
  screenOptionsForLightMode({ title: 'Select State' }),
);
