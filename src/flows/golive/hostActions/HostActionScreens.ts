import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { SellerApplicationTemplate } from '@/domain/show/SellerApplicationTemplate';
import type { TwoWayStreamCallingParams } from '@/flows/golive/calls/TwoWayStreamCallingParams';
import type { CallHistoryParams } from '@/flows/golive/viewers/WiredLiveCallHistorySelectorSelectorPage';
import type { LiveViewerSelectorParams } from '@/flows/golive/viewers/WiredLiveViewerSelectorPage';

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
  _broadcastSettings: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/golive/broadcast/BroadcastSettingsPageContent')),
    { title: 'Broadcast Settings' },
  ),
  _pauseLiveStream: wrapLazyNavigatorScreen(
    lazy(() => import('@/flows/golive/broadcast/PauseLiveStreamPage')),
    { title: 'Pause Show' },
  ),
  _helpAlert: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredHelpAlertPage')),
    { title: 'Request Sent' },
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

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _showActions: undefined;
    _selectLiveViewer: LiveViewerSelectorParams;
    _callHistory: CallHistoryParams;
    _twoWayStreamCallingPage: TwoWayStreamCallingParams;
    _broadcastSettings: undefined;
    _pauseLiveStream: undefined;
    _helpAlert: undefined;
    _liveStreamWrap: undefined;
    _applicationDetail: { eventId: string; template: SellerApplicationTemplate };
  }
}
