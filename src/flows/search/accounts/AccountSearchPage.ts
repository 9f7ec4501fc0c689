import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const AccountSearchPage = wrapLazyNavigatorScreen(
  lazy(() => import('./AccountSearchPageContent')),
  { title: 'Stores' },
);
