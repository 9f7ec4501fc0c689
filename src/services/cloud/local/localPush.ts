import { combineLatest, distinctUntilChanged, filter, type Observable, pairwise, switchMap } from 'rxjs';
import type { PushMessage } from '@/domain/push/PushMessage';
import type { Push } from '@/services/cloud/cloud';
import type { RpcClient } from './rpcClient';

/** The local backend sends to the signed-in user's open windows: the token is a dummy, and permission isn't needed. */
export const createLocalPush = (rpc: RpcClient, isVisible$: Observable<boolean>): Push => {
  combineLatest([isVisible$, rpc.ready$]).subscribe(([isVisible]) => rpc.notify('showWindow', { isVisible }));

  const listenWhile = (isVisible: boolean) => (listener: (message: PushMessage) => void) => {
    const listening = rpc.events$.subscribe((event) => {
      if (event.event === 'push' && event.isVisible === isVisible) listener(event.message);
    });
    return () => listening.unsubscribe();
  };
  const takePressed = () => rpc.request('takePressedPush', {});
  return {
    requestPermission: async () => 'authorized',
    getToken: async () => 'local',
    onTokenRefresh: () => () => {},
    onMessage: listenWhile(true),
    setBackgroundMessageHandler: listenWhile(false),
    onNotificationOpenedApp: (listener) => {
      const returns = isVisible$
        .pipe(
          distinctUntilChanged(),
          pairwise(),
          filter(([, isVisible]) => isVisible),
          switchMap(() => takePressed().catch(() => null)),
        )
        .subscribe((message) => message && listener(message));
      return () => returns.unsubscribe();
    },
    getInitialNotification: takePressed,
    clearTray: () => rpc.request('clearTray', {}),
  };
};
