import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { detailScreenOptions } from './detailScreenOptions';

export const RedeemablePromoCodeDetailPage = wrapLazyNavigatorScreen(
  lazy(() => import('./RedeemablePromoCodeDetailPageContent')),
  detailScreenOptions,
);
