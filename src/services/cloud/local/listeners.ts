import { filter } from 'rxjs';
import { CloudError } from '@/wire/cloudError';
import type { Document } from '@/wire/documents';
import type { Params } from '@/wire/protocol';
import type { RpcClient } from './rpcClient';

interface Received {
  listenToDocument: Document[];
  listenToQuery: Document[];
  listenToTree: unknown;
}
/** Starts a listener, and returns a function that ends it. `refused` is called if the server ends the listener. */
export type Listen = <O extends keyof Received>(
  operation: O,
  target: Omit<Params<O>, 'listener'>,
  onReceived: (value: Received[O]) => void,
  refused: (failure: Error) => void,
) => () => void;

/** Returns the function that starts listeners. They start again automatically after a lost connection. */
export const createListen = (rpc: RpcClient): Listen => {
  const open = new Map<
    number,
    { start(): void; onReceived(value: unknown): void; refused(failure: Error): void }
  >();
  let last = 0;

  rpc.ready$.pipe(filter(Boolean)).subscribe(() => {
    for (const { start } of open.values()) start();
  });
  rpc.events$.subscribe((event) => {
    if (event.event === 'documents') open.get(event.listener)?.onReceived(event.documents);
    if (event.event === 'treeValue') open.get(event.listener)?.onReceived(event.value);
    if (event.event === 'refused') {
      const listener = open.get(event.listener);
      open.delete(event.listener);
      listener?.refused(new CloudError(event.failure.code, event.failure.message));
    }
  });

  return (operation, target, onReceived, refused) => {
    const listener = ++last;
    const params = { ...target, listener } as Params<typeof operation>;
    const start = () => rpc.notify(operation, params);
    open.set(listener, { start, onReceived: onReceived as (value: unknown) => void, refused });
    start();
    return () => {
      if (open.delete(listener)) rpc.notify('stopListening', { listener });
    };
  };
};
