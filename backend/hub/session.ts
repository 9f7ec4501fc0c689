import { maySpeakIn, mayUseBranch, mayWriteDocument } from '@backend/accessRules';
import type { Account, Market } from '@backend/market';
import { CloudError } from '@/wire/cloudError';
import { applyWrite, type Write } from '@/wire/documents';
import { newId } from '@/wire/paths';
import {
  type ClientMessage,
  fromText,
  type Operations,
  type ServerMessage,
  type ServerSession,
  toText,
} from '@/wire/protocol';
import { type Fields, Timestamp } from '@/wire/values';
import type { AccountStore } from './accountStore';
import type { ChannelStore } from './channelStore';
import type { DocumentStore } from './documentStore';
import { toFailure } from './failure';
import { createListeners, createReader, refuseAccess } from './listeners';
import type { PushStore } from './pushStore';
import type { Tickets } from './tickets';
import type { TreeStore } from './treeStore';

/** A function of the backend that apps call by its name. It refuses with a `CloudError`. */
export type CloudFunction = (data: unknown, caller: Account | null, market: Market) => unknown;

export interface Stores extends Market {
  documents: DocumentStore;
  tree: TreeStore;
  accounts: AccountStore;
  channels: ChannelStore;
  pushes: PushStore;
  tickets: Tickets;
  functions: Record<string, CloudFunction>;
}

/** Serves one connected app: handles its requests with the rights of the user who is signed in there. */
export const openSession = (stores: Stores, send: (text: string) => void): ServerSession => {
  const { documents, tree, accounts, channels, pushes, tickets, functions } = stores;
  let uid: string | null = null;
  const me = () => (uid === null ? null : (accounts.get(uid) ?? null));
  const sendMessage = (message: ServerMessage) => send(toText(message));
  const reader = createReader(documents, tree, me);
  const listeners = createListeners(reader, sendMessage);
  const disconnectWrites = tree.enter();
  /**
   * For each path, who was signed in when its first on-disconnect write was registered. That user may still write
   * there after signing out.
   */
  const openedBy = new Map<string, Account | null>();
  const guest = {
    id: newId(),
    get uid() {
      return uid;
    },
    isVisible: true,
    notify: sendMessage,
  };
  pushes.windows.add(guest);

  const become = (now: string | null) => {
    if (now === uid) return;
    uid = now;
    listeners.userChanged();
    channels.reintroduce(guest);
  };
  const checkWrites = (writes: Write[]) => {
    for (const write of writes) {
      const before = documents.get(write.path);
      const after =
        write.kind === 'update' && !before ? undefined : applyWrite(before, write, Timestamp.now());
      if (!mayWriteDocument(me(), write.path, after, documents)) throw refuseAccess(write.path);
    }
  };
  const checkBranch = (path: string, values: Fields) => {
    const writes = Object.entries(values).map(([key, value]) => ({ at: `${path}/${key}`, value }));
    const mayWrite = (writer: Account | null) =>
      writes.length
        ? writes.every(({ at, value }) => mayUseBranch(writer, at, tree, value))
        : mayUseBranch(writer, path, tree);
    // After a sign-out a window may still close the presence entry that it has opened.
    if (!mayWrite(me()) && !mayWrite(openedBy.get(path) ?? null)) throw refuseAccess(path);
  };

  const operations: Operations = {
    listenToDocument: ({ listener, path }) => listeners.toDocument(listener, path),
    listenToQuery: ({ listener, query }) => listeners.toQuery(listener, query),
    listenToTree: ({ listener, path }) => listeners.toTree(listener, path),
    stopListening: ({ listener }) => listeners.stop(listener),
    readDocument: ({ path }) => {
      const [document] = reader.document(path);
      return { data: document?.data ?? null, version: documents.versionOf(path) };
    },
    readQuery: ({ query }) => reader.query(query),
    commit: ({ writes, versions }) => {
      checkWrites(writes);
      documents.commit(writes, versions);
    },
    setTreeValue: ({ path, value }) => {
      if (!mayUseBranch(me(), path, tree, value)) throw refuseAccess(path);
      tree.write(path, value);
    },
    updateTree: ({ path, values }) => {
      checkBranch(path, values);
      tree.update(path, values);
    },
    updateTreeOnDisconnect: ({ path, values }) => {
      checkBranch(path, values);
      if (!openedBy.has(path)) openedBy.set(path, me());
      disconnectWrites.set(path, { ...disconnectWrites.get(path), ...values });
    },
    cancelOnDisconnect: ({ path }) => {
      disconnectWrites.delete(path);
      openedBy.delete(path);
    },
    callFunction: ({ name, data }) => {
      const run = Object.hasOwn(functions, name) ? functions[name] : undefined;
      if (!run) throw new CloudError('not-found', `The local backend has no function ${name} yet.`);
      return run(data, me(), stores);
    },
    sendSmsCode: ({ phoneNumber }) => accounts.sendSmsCode(phoneNumber),
    signIn: (way) => {
      const signedIn = accounts.signIn(way);
      become(signedIn.user.uid);
      return signedIn;
    },
    renewIdToken: ({ refreshToken }) => accounts.signIn({ way: 'refresh', refreshToken }),
    signOut: ({ refreshToken }) => {
      tickets.revoke(refreshToken);
      become(null);
    },
    changeAccount: ({ idToken, change }) => accounts.change(idToken, change),
    joinChannel: ({ channel, token }) => channels.join(guest, channel, token),
    leaveChannel: ({ channel }) => channels.leave(guest, channel),
    showWindow: ({ isVisible }) => {
      guest.isVisible = isVisible;
    },
    takePressedPush: () => pushes.takePressed(uid ?? ''),
    clearTray: () => void pushes.trays.delete(uid ?? ''),
    sendToChannel: ({ channel, text, toMember }) => {
      if (!maySpeakIn(me(), channel, documents)) throw refuseAccess(channel);
      channels.send(guest, channel, text, toMember);
    },
  };

  const respond = async ({ request, operation, question: params }: ClientMessage) => {
    try {
      if (!Object.hasOwn(operations, operation)) throw new CloudError('unimplemented', `No ${operation}`);
      const run = operations[operation] as (params: ClientMessage['question']) => unknown;
      sendMessage({ request, answer: (await run(params)) ?? null });
    } catch (failure) {
      sendMessage({ request, failure: toFailure(failure) });
    }
  };

  const changes = documents.commits$.subscribe(listeners.documentsChanged);
  changes.add(tree.writes$.subscribe(listeners.treeChanged));
  return {
    receive: (text) => void respond(fromText(text) as ClientMessage),
    close: () => {
      changes.unsubscribe();
      channels.leaveAll(guest);
      pushes.windows.delete(guest);
      tree.leave(disconnectWrites);
    },
  };
};
