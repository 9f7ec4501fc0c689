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

/** A checkout's own pages, which end with it. */
const PARTS: SheetScreens = ['_newPayment', '_address_create', '_guestAccountSmsCode'];

const isIn = (state: NavigationState | PartialState<NavigationState> | undefined, stack: string): boolean =>
  state !== undefined && (state.key === stack || state.routes.some((route) => isIn(route.state, stack)));

/**
 * Tells whether the buyer has come meanwhile to another payment, to a question or to the news that the show is over, or
 * has closed all of it: a page about the calling screen's purchase must not take that away, or would not be seen.
 */
export const useIsElsewhere = () => {
  const { actions } = useShowCaseContext();
  const navigation = usePurchaseNavigation();
  const container = use(NavigationContainerRefContext);
  const [openedBefore] = useState(() => navigation.getState().routes.map(({ key }) => key));
  return usePersistFn(() => {
    const { key: stack, routes } = navigation.getState();
    // Closed and opened again, the show's sheet has another stack.
    if (!isIn(container?.getRootState(), stack)) return true;
    const opened: SheetScreens = routes
      .filter(({ key }) => !openedBefore.includes(key))
      .map(({ name }) => name);
    // Outside a show nothing can be told later, so a receipt gives way there.
    const mayGo = (name: SheetScreens[number]) =>
      PARTS.includes(name) || (!actions.current && isResult(name));
    return opened.includes('_showIsOver') || isPaying(opened.filter((name) => !mayGo(name)));
  });
};
