import { speakTree } from '@backend/hub/contract/treeWire';
import { createHub, type Hub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { deleteApp } from 'firebase/app';
import { getDatabase, goOffline } from 'firebase/database';
import type { Cloud } from '@/services/cloud/cloud';
import { createFirebaseCloud } from '@/services/cloud/firebase/firebaseCloud';
import { startFirebase } from '@/services/cloud/firebase/firebaseSdk.web';

interface Window {
  cloud: Cloud;
  /** Cuts the connection, as when the window is killed. */
  kill(): void;
  close(): Promise<void> | void;
}
const opens: Record<string, (hub: Hub) => Promise<Window>> = {
  'local backend': async (hub) => {
    const cloud = await openSignedIn(hub, 'mia');
    return { cloud, kill: cloud.transport.cut, close: cloud.close };
  },
  firebase: async (hub) => {
    const wire = await speakTree(hub, 'mia');
    const { databaseURL } = wire;
    const sdk = await startFirebase(JSON.stringify({ projectId: 'demo-test', apiKey: 'none', databaseURL }));
    const close = async () => {
      await deleteApp(sdk.app);
      await wire.close();
    };
    return { cloud: createFirebaseCloud(sdk), kill: () => goOffline(getDatabase(sdk.app)), close };
  },
};

const valueWhere = <Value>(cloud: Cloud, path: string, isWanted: (value: Value) => boolean) =>
  new Promise<Value>((resolve) => {
    const ref = cloud.database().ref(path);
    const listener = (snapshot: { val(): unknown }) => {
      const value = snapshot.val() as Value;
      if (!isWanted(value)) return;
      ref.off('value', listener);
      resolve(value);
    };
    ref.on('value', listener);
  });

interface Entry {
  state?: string;
  first_connected_at?: number;
  disconnected_at?: number;
}

test.each(Object.entries(opens))(
  '%s: the server marks a window as offline when its connection is lost',
  async (_name, open) => {
    const hub = createHub();
    const killed = await open(hub);
    const other = await openSignedIn(hub, 'mia');
    const { cloud } = killed;

    await valueWhere(cloud, '.info/connected', Boolean);
    const devices = cloud.database().ref('/status/mia/devices/phone');
    const [entry, later] = [devices.push(), devices.push()];
    expect((entry.key ?? '') < (later.key ?? '')).toBe(true);
    await entry.onDisconnect().update({ state: 'offline', disconnected_at: cloud.databaseServerNow });
    await entry.update({ state: 'online', first_connected_at: cloud.databaseServerNow });
    await later.onDisconnect().update({ state: 'offline' });
    await later.onDisconnect().cancel();
    await later.update({ state: 'left' });

    const path = `status/mia/devices/phone/${entry.key}`;
    const online = await valueWhere<Entry | null>(other, path, (value) => value?.state === 'online');
    expect(online?.first_connected_at).toEqual(expect.any(Number));
    killed.kill();
    const offline = await valueWhere<Entry | null>(other, path, (value) => value?.state === 'offline');
    expect(offline?.disconnected_at).toEqual(expect.any(Number));
    expect(hub.tree.read(`status/mia/devices/phone/${later.key}/state`)).toBe('left');
    await killed.close();
  },
);
