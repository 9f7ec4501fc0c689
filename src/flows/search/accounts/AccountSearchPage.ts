import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const AccountSearchPage = wrapLazyNavigatorScreen(
  lazy(() => import('./AccountSearchPageContent')),
  { title: 'Stores' },
);
