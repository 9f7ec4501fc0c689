import { BackButtonRing } from '@/components/buttons/BackButtonRing';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const PurchasePreviewPage = wrapLazyNavigatorScreen(
  lazy(() => import('./PurchasePreviewPageContent')),
  screenOptionsForLightMode({ title: 'Purchase', headerLeft: () => <BackButtonRing /> }),
);
