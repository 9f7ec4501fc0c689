import type { Market } from '@backend/market';
import { merge, type Observable } from 'rxjs';
import type { SessionHost } from '@/wire/protocol';
import { decode, encode } from '@/wire/values';
import { type AccountStore, createAccountStore } from './accountStore';
import { type ChannelStore, createChannelStore } from './channelStore';
import { createDocumentStore, type DocumentStore } from './documentStore';
import { createPushStore, type PushStore } from './pushStore';
import { type CloudFunction, openSession, type Stores } from './session';
import { createTickets } from './tickets';
import { createTreeStore, type TreeStore } from './treeStore';

/** The data and the connections of the local backend. Every open window has a session. */
export interface Hub extends Market, SessionHost {
  documents: DocumentStore;
  accounts: AccountStore;
  channels: ChannelStore;
  tree: TreeStore;
  pushes: PushStore;
  /** Callable functions by name. A new hub has none: the server adds them. */
  functions: Record<string, CloudFunction>;
  /** Emits after every write to the data that `save` returns. */
  changes$: Observable<unknown>;
  /** Returns what outlasts a restart, as one JSON value. Passwords and tokens are in it only as hashes. */
  save(): unknown;
  /** Restores a saved state in a new hub. */
  load(saved: unknown): void;
}

export const createHub = (): Hub => {
  const tickets = createTickets();
  const stores: Stores = {
    documents: createDocumentStore(),
    tree: createTreeStore(),
    accounts: createAccountStore(tickets),
    channels: createChannelStore(tickets),
    pushes: createPushStore(),
    tickets,
    functions: {},
  };
  const { documents, tree, accounts, channels, pushes, functions } = stores;
  const save = () => ({
    documents: documents.save(),
    tree: tree.save(),
    accounts: accounts.save(),
    channels: channels.save(),
    tickets: tickets.save(),
  });
  return {
    documents,
    tree,
    accounts,
    channels,
    pushes,
    functions,
    connect: (send) => openSession(stores, send),
    changes$: merge(documents.commits$, tree.writes$, accounts.changes$, tickets.changes$),
    save: () => encode(save()),
    load: (saved) => {
      const state = decode(saved) as ReturnType<typeof save>;
      documents.load(state.documents);
      tree.load(state.tree);
      accounts.load(state.accounts);
      channels.load(state.channels);
      tickets.load(state.tickets);
    },
  };
};
