import type { RefObject } from 'react';
import type { ShowCaseActionParamList } from './ShowCaseActionParamList';
import type { ShowCaseActionsHandle } from './ShowCaseActionsHandle';

/** Calls `finish` of the show's sheet, unless the user has meanwhile left `screen`. */
export const finishFrom = (
  screen: keyof ShowCaseActionParamList,
  { current: sheet }: RefObject<ShowCaseActionsHandle | null>,
) => {
  if (sheet?.navigator?.getCurrentRoute()?.name === screen) sheet.finish();
};
