import {
  NavigationContainerRefContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { use, useState } from 'react';
import { isPaying, isResult } from '@/appComponents/showSheet/afterPaying';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { usePurchaseNavigation } from './usePurchaseNavigation';

/** Pages that belong to a checkout, and close with it. */
const PARTS: SheetScreens = ['_newPayment', '_address_create', '_guestAccountSmsCode'];

const isIn = (state: NavigationState | PartialState<NavigationState> | undefined, stack: string): boolean =>
  state !== undefined && (state.key === stack || state.routes.some((route) => isIn(route.state, stack)));

/**
 * Returns a function that checks whether the buyer has gone elsewhere since the calling screen was opened: to another
 * payment, to an offer that waits for an answer, or to the notice that the show is over. The result of this purchase
 * must not replace such a page. Also true if the whole stack was closed, where the result would not be seen.
 */
export const useHasMovedOn = () => {
  const { actions } = useShowCaseContext();
  const navigation = usePurchaseNavigation();
  const container = use(NavigationContainerRefContext);
  const [openedBefore] = useState(() => navigation.getState().routes.map(({ key }) => key));
  return usePersistFn(() => {
    const { key: stack, routes } = navigation.getState();
    // If the show's sheet was closed and opened again, it has a new stack.
    if (!isIn(container?.getRootState(), stack)) return true;
    const opened: SheetScreens = routes
      .filter(({ key }) => !openedBefore.includes(key))
      .map(({ name }) => name);
    // Outside a show a result page can't be opened later, so it may replace another receipt right away.
    const mayGo = (name: SheetScreens[number]) =>
      PARTS.includes(name) || (!actions.current && isResult(name));
    return opened.includes('_showIsOver') || isPaying(opened.filter((name) => !mayGo(name)));
  });
};
