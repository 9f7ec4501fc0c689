import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { AddTimerParams } from './WiredAddTimerPage';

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

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _addTimer: AddTimerParams | undefined;
    _timerViewer: undefined;
  }
}
