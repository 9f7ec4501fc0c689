import { type ReactNode, useMemo } from 'react';
import { BehaviorSubject } from 'rxjs';
import { StoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import { kNewOrdersTip } from '@/flows/ownPage/tips/kNewOrdersTip';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useStableRef } from '@/services/observables/useStableRef';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useNewOrderCount } from './useNewOrderCount';
import { useRovantaConnections } from './useRovantaConnections';

/** The state that a storefront's tabs share. Loads nothing by itself: the tabs call its functions. */
export const StoreFrontContextProvider = ({ children }: { children?: ReactNode }) => {
  const closedTips$ = useStableRef(() => new BehaviorSubject<string[]>([]));
  const userId = useCurrentUserId();
  const { isActive, fetchConnections } = useRovantaConnections(userId);
  const [newOrderCount, refetchNewOrderCount, resetNewOrderCount] = useNewOrderCount(userId);
  const checkNewOrder = usePersistFn(async () => {
    const total = await refetchNewOrderCount().catch(onErrorIgnore);
    if (total !== undefined && total !== newOrderCount)
      closedTips$.next(closedTips$.value.filter((id) => id !== kNewOrdersTip));
  });
  const value = useMemo(
    () => ({
      isRovantaConnectionsActive: isActive,
      fetchRovantaConnections: fetchConnections,
      checkRovanta: fetchConnections,
      newOrderCount,
      resetNewOrderCount,
      checkNewOrder,
      closedTips$,
    }),
    [isActive, fetchConnections, newOrderCount, resetNewOrderCount, checkNewOrder, closedTips$],
  );
  return <StoreFrontContext value={value}>{children}</StoreFrontContext>;
};
