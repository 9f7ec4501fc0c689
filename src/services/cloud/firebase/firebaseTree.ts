import type * as Sdk from 'firebase/database';
import type { Cloud, TreeRef } from '@/services/cloud/cloud';
import { createTreeListeners } from '@/services/cloud/treeListeners';

export const createFirebaseTree = (
  sdk: typeof Sdk,
  database: Sdk.Database,
): ReturnType<Cloud['database']> => {
  const listeners = createTreeListeners();
  const toRef = (ref: Sdk.DatabaseReference): TreeRef => {
    const path = ref.toString();
    return {
      key: ref.key,
      push: () => toRef(sdk.push(ref)),
      set: (value) => sdk.set(ref, value),
      update: (values) => sdk.update(ref, values),
      on: (_event, listener) => listeners.add(path, listener, sdk.onValue(ref, listener)),
      off: (_event, listener) => listeners.end(path, listener),
      onDisconnect: () => sdk.onDisconnect(ref),
    };
  };
  return { ref: (path) => toRef(sdk.ref(database, path)) };
};
