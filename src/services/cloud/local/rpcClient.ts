import { BehaviorSubject, type Observable, Subject } from 'rxjs';
import { CloudError } from '@/wire/cloudError';
import {
  type ClientMessage,
  fromText,
  type Operation,
  type Params,
  type Result,
  type ServerEvent,
  type ServerMessage,
  toText,
} from '@/wire/protocol';

/** Carries texts to the local backend and back. Reconnects automatically. */
export interface Transport {
  open(ends: { onText(text: string): void; onState(isUp: boolean): void }): void;
  send(text: string): void;
  close(): void;
}

/** Requests and responses over a transport. */
export interface RpcClient {
  /** True while connected, once the signed-in user has been sent to the server. */
  ready$: Observable<boolean>;
  /** True if the backend can't be reached; false while the first attempt still runs. */
  readonly isLost: boolean;
  /** Waits until the client is ready, then sends. Rejects if the connection breaks before the response. */
  request<O extends Operation>(operation: O, params: Params<O>): Promise<Result<O>>;
  /** Sends immediately, ready or not. Rejects if there is no connection. */
  requestNow<O extends Operation>(operation: O, params: Params<O>): Promise<Result<O>>;
  /** Sends without waiting for a response. Does nothing while the client isn't ready. */
  notify<O extends Operation>(operation: O, params: Params<O>): void;
  events$: Observable<ServerEvent>;
  /** Sets the step that each new connection runs before it is ready. */
  introduceBy(step: () => Promise<void>): void;
  close(): void;
}

interface Waiting {
  resolve(result: unknown): void;
  reject(failure: Error): void;
}

export const createRpcClient = (transport: Transport): RpcClient => {
  const underWay = new Map<number, Waiting>();
  const held: (() => void)[] = [];
  const events$ = new Subject<ServerEvent>();
  const ready$ = new BehaviorSubject(false);
  let introduce = async () => {};
  let connection = 0;
  let lastRequest = 0;
  let isUp = false;
  let isLost = false;

  const send = <O extends Operation>(operation: O, params: Params<O>) => {
    const message: ClientMessage<O> = { request: ++lastRequest, operation, question: params };
    transport.send(toText(message));
    return message.request;
  };
  const requestNow = <O extends Operation>(operation: O, params: Params<O>) =>
    new Promise<Result<O>>((resolve, reject) => {
      if (isUp) underWay.set(send(operation, params), { resolve: resolve as Waiting['resolve'], reject });
      else reject(unreachable());
    });

  const onState = async (isUpNow: boolean) => {
    isUp = isUpNow;
    isLost = !isUpNow;
    const mine = ++connection;
    if (isUpNow) {
      await introduce();
      if (mine !== connection) return;
      ready$.next(true);
      for (const go of held.splice(0)) go();
      return;
    }
    if (ready$.value) ready$.next(false);
    const broken = [...underWay.values()];
    underWay.clear();
    for (const { reject } of broken) reject(unreachable());
  };

  const onText = (text: string) => {
    const message = fromText(text) as ServerMessage;
    if ('event' in message) {
      events$.next(message);
      return;
    }
    const waiting = underWay.get(message.request);
    underWay.delete(message.request);
    if ('failure' in message) waiting?.reject(new CloudError(message.failure.code, message.failure.message));
    else waiting?.resolve(message.answer);
  };

  // Opened a moment later, so that the caller can first call `introduceBy` and subscribe.
  void Promise.resolve().then(() => transport.open({ onText, onState: (isUpNow) => void onState(isUpNow) }));

  return {
    ready$,
    events$,
    get isLost() {
      return isLost;
    },
    requestNow,
    notify: (operation, params) => {
      if (ready$.value) send(operation, params);
    },
    request: (operation, params) =>
      new Promise((resolve, reject) => {
        const go = () => requestNow(operation, params).then(resolve, reject);
        if (ready$.value) go();
        else held.push(go);
      }),
    introduceBy: (step) => {
      introduce = step;
    },
    close: () => transport.close(),
  };
};

const unreachable = () => new CloudError('unavailable', 'The local backend can’t be reached.');
