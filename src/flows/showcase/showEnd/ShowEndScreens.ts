import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { ShowIsOverParams } from './ShowIsOverScreen';

export const ShowEndScreens = {
  _showIsOver: wrapLazyNavigatorScreen(
    lazy(() => import('./ShowIsOverScreen')),
    ({ route: { params } }) => ({
      title: params?.wasWatching ? 'Did you enjoy this show?' : 'This show is over',
    }),
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _showIsOver: ShowIsOverParams;
  }
}
