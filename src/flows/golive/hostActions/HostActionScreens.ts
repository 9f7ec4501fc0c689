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
  _callHistory: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/golive/viewers/WiredLiveCallHistorySelectorSelectorPage')),
    { title: 'Select Viewer' },
  ),
  _twoWayStreamCallingPage: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/golive/calls/TwoWayStreamCallingPageContent')),
    { title: 'Calling...' },
  ),
  _liveStreamWrap: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/golive/wrap/LivestreamWrapPage')),
    { title: 'Livestream Finished' },
  ),
  _applicationDetail: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/golive/application/EventSellerApplicationPageContent')),
    { title: '', headerTransparent: true },
  ),
};
