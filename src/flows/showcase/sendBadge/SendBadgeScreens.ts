import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const SendBadgeScreens = {
  _sendBadge: wrapLazyNavigatorScreen(
    lazy(() => import('./SendBadgeScreen')),
    { title: 'Select a badge and send' },
  ),
};
