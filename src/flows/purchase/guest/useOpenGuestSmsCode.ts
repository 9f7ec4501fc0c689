import { useEffect, useRef } from 'react';
import { useHasMovedOn } from '@/flows/purchase/useHasMovedOn';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';
import { useHasGone } from '@/services/async/useHasGone';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { GuestAccountSmsCodeParams } from './GuestAccountParams';

/**
 * Opens the page that asks for an SMS code. Calls `onCancel` if the guest leaves it without a verified code, in
 * whatever way, or has left the current page before it opens.
 */
export const useOpenGuestSmsCode = () => {
  const navigation = usePurchaseNavigation();
  const hasMovedOn = useHasMovedOn();
  const hasGone = useHasGone();
  const leaveLatest = useRef<() => void>(undefined);
  // When a sheet closes, its stack unmounts with all pages, without a `state` event.
  useEffect(() => () => leaveLatest.current?.(), []);
  return usePersistFn(({ onVerify, onCancel, ...params }: GuestAccountSmsCodeParams) => {
    if (hasGone.current || hasMovedOn()) return onCancel?.();
    let hasLeft = false;
    let isSettled = false;
    const cancelIfLeft = () => {
      if (!hasLeft || isSettled) return;
      isSettled = true;
      onCancel?.();
    };
    const leave = () => {
      hasLeft = true;
      stopWatching();
      cancelIfLeft();
    };
    leaveLatest.current = leave;
    navigation.push('_guestAccountSmsCode', {
      ...params,
      onCancel: leave,
      onVerify: async (code, close) => {
        // Leaving the page during a verification counts as cancelling only if the verification then fails.
        isSettled = true;
        try {
          await onVerify(code, close);
        } catch (failure) {
          isSettled = false;
          cancelIfLeft();
          throw failure;
        }
      },
    });
    const key = navigation.getState().routes.at(-1)?.key;
    const stopWatching = navigation.addListener('state', ({ data }) => {
      if (!data.state.routes.some((route) => route.key === key)) leave();
    });
  });
};
