import type { NavigationContainerRef } from '@react-navigation/native';
import type { ShowCaseActionParamList } from './ShowCaseActionParamList';

interface OpeningOptions {
  defaultSnapIndex?: number;
  snapPoints?: readonly number[];
  /** Nobody has asked for the screen: it leaves the keyboard's focus to what else is in use. */
  opensByItself?: boolean;
}

type ScreenAndParams = {
  [Screen in keyof ShowCaseActionParamList]: undefined extends ShowCaseActionParamList[Screen]
    ? [screen: Screen, params?: ShowCaseActionParamList[Screen], options?: OpeningOptions]
    : [screen: Screen, params: ShowCaseActionParamList[Screen], options?: OpeningOptions];
}[keyof ShowCaseActionParamList];

/** Opens and ends the screens of the show's action sheet from anywhere in the room. */
export interface ShowCaseActionsHandle {
  /** The sheet's own navigation; nothing while the sheet is closed. */
  readonly navigator: NavigationContainerRef<ShowCaseActionParamList> | null;
  /** Nobody has asked for the sheet's first screen. */
  readonly hasOpenedItself?: boolean;
  /** Opens the sheet on the screen, or puts the screen on top when the sheet is open. */
  present(...screenAndParams: ScreenAndParams): void;
  /** Ends the whole task, or with `onlyInFront` the page in front. */
  finish(result?: unknown, options?: { onlyInFront: boolean }): void;
  /** Nothing where the sheet is a side panel. */
  bottomSheetRef(): { snapTo(index: number): void } | null;
}
