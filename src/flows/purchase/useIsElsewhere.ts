import { useState } from 'react';
import { isPaying, isResult } from '@/appComponents/showSheet/afterPaying';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { usePurchaseNavigation } from './usePurchaseNavigation';

/** A checkout's own pages, which end with it. */
const PARTS: SheetScreens = ['_newPayment', '_address_create', '_guestAccountSmsCode'];

/**
 * Tells whether the buyer has come meanwhile to another payment, to a question or to the news that the show is over: a
 * page about the calling screen's purchase must not take that away.
 */
export const useIsElsewhere = () => {
  const { actions, sheetScreens$ } = useShowCaseContext();
  const navigation = usePurchaseNavigation();
  const [openedBefore] = useState(() => navigation.getState().routes.map(({ key }) => key));
  return usePersistFn(() => {
    const { key: stack, routes } = navigation.getState();
    const { current: sheet } = actions;
    // Closed and opened again, the show's sheet has another stack.
    const isAnew = sheet && sheet.navigator?.getRootState()?.key !== stack;
    const opened: SheetScreens = isAnew
      ? sheetScreens$.value
      : routes.filter(({ key }) => !openedBefore.includes(key)).map(({ name }) => name);
    // Outside a show nothing can be told later, so a receipt gives way there.
    const mayGo = (name: SheetScreens[number]) => PARTS.includes(name) || (!sheet && isResult(name));
    return opened.includes('_showIsOver') || isPaying(opened.filter((name) => !mayGo(name)));
  });
};
