import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { detailScreenOptions } from './detailScreenOptions';

export const PromoCodeDetailPage = wrapLazyNavigatorScreen(
  lazy(() => import('./PromoCodeDetailPageContent')),
  detailScreenOptions,
);
