import type { ServerSession, SessionHost } from '@/wire/protocol';
import type { Transport } from './rpcClient';

/** A transport that a test can break and mend. */
export interface DirectTransport extends Transport {
  cut(): void;
  mend(): void;
}

/** Connects to a backend in the same process, so that a test has a whole cloud without a port. */
export const directTransport = (host: SessionHost): DirectTransport => {
  let ends: Parameters<Transport['open']>[0] | undefined;
  let session: ServerSession | undefined;
  const soon = (work: () => void) => void Promise.resolve().then(work);

  const mend = () => {
    const opened = host.connect((text) => soon(() => session === opened && ends?.onText(text)));
    session = opened;
    soon(() => session === opened && ends?.onState(true));
  };
  const cut = () => {
    session?.close();
    session = undefined;
    ends?.onState(false);
  };
  return {
    open: (given) => {
      ends = given;
      mend();
    },
    send: (text) => {
      const addressee = session;
      soon(() => addressee?.receive(text));
    },
    close: cut,
    cut,
    mend,
  };
};
