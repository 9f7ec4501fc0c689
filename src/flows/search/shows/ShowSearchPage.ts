import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const ShowSearchPage = wrapLazyNavigatorScreen(
  lazy(() => import('./ShowSearchPageContent')),
  { title: 'Shows' },
);
