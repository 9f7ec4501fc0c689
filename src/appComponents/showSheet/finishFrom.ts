import type { RefObject } from 'react';
import type { ShowCaseActionParamList } from './ShowCaseActionParamList';
import type { ShowCaseActionsHandle } from './ShowCaseActionsHandle';

/** Closes the show's sheet from this screen. Whoever has opened another one meanwhile keeps it. */
export const finishFrom = (
  screen: keyof ShowCaseActionParamList,
  { current: sheet }: RefObject<ShowCaseActionsHandle | null>,
) => {
  if (sheet?.navigator?.getCurrentRoute()?.name === screen) sheet.finish();
};
