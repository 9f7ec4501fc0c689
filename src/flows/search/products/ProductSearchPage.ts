import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const ProductSearchPage = wrapLazyNavigatorScreen(
  lazy(() => import('./ProductSearchPageContent')),
  { title: 'Products' },
);
