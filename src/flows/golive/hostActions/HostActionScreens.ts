import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const HostActionScreens = {
  _showActions: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredShowActionsListPage')),
    { title: 'Actions' },
  ),
};
