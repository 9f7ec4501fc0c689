import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const HostActionScreens = {
  _showActions: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredShowActionsListPage')),
    { title: 'Actions' },
  ),
  _selectLiveViewer: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/golive/viewers/WiredLiveViewerSelectorPage')),
    { title: 'Select Viewer' },
  ),
};
