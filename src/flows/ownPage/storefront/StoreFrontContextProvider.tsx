import { type ReactNode, useMemo } from 'react';
import { BehaviorSubject } from 'rxjs';
import { StoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import { kNewOrdersTip } from '@/flows/ownPage/tips/kNewOrdersTip';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useStableRef } from '@/services/observables/useStableRef';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useNewOrderCount } from './useNewOrderCount';

/** What the tabs of a storefront share. It asks for nothing by itself. */
export const StoreFrontContextProvider = ({ children }: { children?: ReactNode }) => {
  const closedTips$ = useStableRef(() => new BehaviorSubject<string[]>([]));
  const [newOrderCount, refetchNewOrderCount, resetNewOrderCount] = useNewOrderCount(useCurrentUserId());
  const checkNewOrder = usePersistFn(async () => {
    const total = await refetchNewOrderCount().catch(onErrorIgnore);
    if (total !== undefined && total !== newOrderCount)
      closedTips$.next(closedTips$.value.filter((id) => id !== kNewOrdersTip));
  });
  const value = useMemo(
    () => ({ newOrderCount, refetchNewOrderCount, resetNewOrderCount, checkNewOrder, closedTips$ }),
    [newOrderCount, refetchNewOrderCount, resetNewOrderCount, checkNewOrder, closedTips$],
  );
  return <StoreFrontContext value={value}>{children}</StoreFrontContext>;
};
