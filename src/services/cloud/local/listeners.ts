import { filter } from 'rxjs';
import { CloudError } from '@/wire/cloudError';
import type { Document } from '@/wire/documents';
import type { Question } from '@/wire/protocol';
import type { RpcClient } from './rpcClient';

interface Heard {
  listenToDocument: Document[];
  listenToQuery: Document[];
  listenToTree: unknown;
}
/** Starts a listener, and returns a function that ends it. `refused` is called if the server ends the listener. */
export type Listen = <O extends keyof Heard>(
  operation: O,
  target: Omit<Question<O>, 'listener'>,
  hear: (value: Heard[O]) => void,
  refused: (failure: Error) => void,
) => () => void;

/** Returns the function that starts listeners. They start again automatically after a lost connection. */
export const createListen = (rpc: RpcClient): Listen => {
  const open = new Map<
    number,
    { start(): void; hear(value: unknown): void; refused(failure: Error): void }
  >();
  let last = 0;

  rpc.ready$.pipe(filter(Boolean)).subscribe(() => {
    for (const { start } of open.values()) start();
  });
  rpc.events$.subscribe((event) => {
    if (event.event === 'documents') open.get(event.listener)?.hear(event.documents);
    if (event.event === 'treeValue') open.get(event.listener)?.hear(event.value);
    if (event.event === 'refused') {
      const listener = open.get(event.listener);
      open.delete(event.listener);
      listener?.refused(new CloudError(event.failure.code, event.failure.message));
    }
  });

  return (operation, target, hear, refused) => {
    const listener = ++last;
    const question = { ...target, listener } as Question<typeof operation>;
    const start = () => rpc.tell(operation, question);
    open.set(listener, { start, hear: hear as (value: unknown) => void, refused });
    start();
    return () => {
      if (open.delete(listener)) rpc.tell('stopListening', { listener });
    };
  };
};
