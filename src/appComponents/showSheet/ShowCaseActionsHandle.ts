import type { NavigationContainerRef } from '@react-navigation/native';
import type { ShowCaseActionParamList } from './ShowCaseActionParamList';

interface OpeningOptions {
  defaultSnapIndex?: number;
  snapPoints?: readonly number[];
  /** True if the user hasn't asked for the screen: it then doesn't take the keyboard focus. */
  opensByItself?: boolean;
}

type ScreenAndParams = {
  [Screen in keyof ShowCaseActionParamList]: undefined extends ShowCaseActionParamList[Screen]
    ? [screen: Screen, params?: ShowCaseActionParamList[Screen], options?: OpeningOptions]
    : [screen: Screen, params: ShowCaseActionParamList[Screen], options?: OpeningOptions];
}[keyof ShowCaseActionParamList];

/** Opens and closes the screens of a show's action sheet, from any component of the show. */
export interface ShowCaseActionsHandle {
  /** The sheet's own navigation; null while the sheet is closed. */
  readonly navigator: NavigationContainerRef<ShowCaseActionParamList> | null;
  /** Whether the sheet's first screen was opened with `opensByItself`. */
  readonly hasOpenedItself?: boolean;
  /** Opens the sheet on the screen, or puts the screen on top when the sheet is open. */
  present(...screenAndParams: ScreenAndParams): void;
  /**
   * Closes the sheet. On wide desktops, its first screen stays open if others cover it. With `onlyInFront`, only the
   * top screen closes.
   */
  finish(result?: unknown, options?: { onlyInFront: boolean }): void;
  /** Null if the sheet is a side panel. */
  bottomSheetRef(): { snapTo(index: number): void } | null;
}
