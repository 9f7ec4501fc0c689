import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { detailScreenOptions } from './detailScreenOptions';

export const PromoCodeDetailPage = wrapLazyNavigatorScreen(
  lazy(() => import('./PromoCodeDetailPageContent')),
  detailScreenOptions,
);
