import type { Cloud, TreeRef, TreeSnapshot } from '@/services/cloud/cloud';
import { createTreeListeners } from '@/services/cloud/treeListeners';
import { throwUnhandled } from '@/wire/cloudError';
import { idOf, newId } from '@/wire/paths';
import type { Listen } from './listeners';
import type { RpcClient } from './rpcClient';

const CONNECTION_STATE = '.info/connected';

/** The realtime database, which holds presence. The server can write given values when a window disconnects. */
export const createLocalTree = (rpc: RpcClient, listen: Listen): ReturnType<Cloud['database']> => {
  const listeners = createTreeListeners();
  let lastKeyTime = 0;
  /** Keys made on one device sort in the order in which they were made. */
  const newKey = () => {
    lastKeyTime = Math.max(lastKeyTime + 1, Date.now());
    return `-${lastKeyTime.toString(36).padStart(9, '0')}${newId(10)}`;
  };

  const listenTo = (path: string, listener: (snapshot: TreeSnapshot) => void) => {
    if (path !== CONNECTION_STATE)
      return listen('listenToTree', { path }, (value) => listener({ val: () => value }), throwUnhandled);
    const subscription = rpc.ready$.subscribe((isReady) => listener({ val: () => isReady }));
    return () => subscription.unsubscribe();
  };

  const ref = (given: string): TreeRef => {
    const path = given.split('/').filter(Boolean).join('/');
    return {
      key: path ? idOf(path) : null,
      push: () => ref(`${path}/${newKey()}`),
      set: (value) => rpc.request('setTreeValue', { path, value }),
      update: (values) => rpc.request('updateTree', { path, values }),
      on: (_event, listener) => listeners.add(path, listener, listenTo(path, listener)),
      off: (_event, listener) => listeners.end(path, listener),
      onDisconnect: () => ({
        update: (values) => rpc.request('updateTreeOnDisconnect', { path, values }),
        cancel: () => rpc.request('cancelOnDisconnect', { path }),
      }),
    };
  };
  return { ref };
};
