import type { Hub } from '@backend/hub/hub';

/** Tells of each device on which a user's app has been gone for so many ms. */
export const onLostDevice = (
  { tree }: Pick<Hub, 'tree'>,
  patience: number,
  act: (uid: string, device: string) => void,
) => {
  const check = (uid: string, device: string) => {
    const sessions: { state?: string }[] = Object.values(tree.read(`status/${uid}/devices/${device}`) ?? {});
    if (!sessions.some(({ state }) => state === 'online')) act(uid, device);
  };
  /** Every sign of a device starts its time anew. */
  const checks = new Map<string, NodeJS.Timeout>();
  const checkLater = (path: string) => {
    const [collection, uid, , device] = path.split('/').filter(Boolean);
    if (collection !== 'status' || !uid || !device) return;
    const place = `${uid}/${device}`;
    clearTimeout(checks.get(place));
    checks.set(place, setTimeout(check, patience, uid, device).unref());
  };

  // Nobody is connected to a market that has just been started again.
  for (const [uid, { devices }] of Object.entries(tree.read('status') ?? {}))
    for (const device of Object.keys(devices ?? {})) checkLater(`status/${uid}/devices/${device}`);

  tree.writes$.subscribe(checkLater);
};
