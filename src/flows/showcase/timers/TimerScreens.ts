import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const TimerScreens = {
  _addTimer: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredAddTimerPage')),
    { title: 'Add a Timer' },
  ),
  _timerViewer: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredTimerViewerPage')),
    { title: 'Timer' },
  ),
};
