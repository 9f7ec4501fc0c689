import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const ProductSearchPage = wrapLazyNavigatorScreen(
  lazy(() => import('./ProductSearchPageContent')),
  { title: 'Products' },
);
