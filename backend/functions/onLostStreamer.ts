import type { Hub } from '@backend/hub/hub';
import type { Document } from '@/wire/documents';

type Streams = Pick<Hub, 'tree' | 'documents' | 'channels'>;

/**
 * Calls `act` for each show whose host (primary) or guest (secondary) has been gone for `timeout` ms: the whole app has
 * disconnected, or just the window that was in the show's video has left.
 */
export const onLostStreamer = (
  { tree, documents, channels }: Streams,
  role: 'primary' | 'secondary',
  timeout: number,
  act: (show: Document) => void,
) => {
  const showsFrom = (uid: string, device: string) =>
    documents.list('liveStreams', {
      where: [
        [`${role}.userId`, '==', uid],
        [`${role}.device`, '==', device],
      ],
    });
  /** The running timers. Each write to a device's presence, or another departure from the video, restarts its timer. */
  const checks = new Map<string, NodeJS.Timeout>();
  const checkLater = (place: string, check: () => void) => {
    clearTimeout(checks.get(place));
    checks.set(place, setTimeout(check, timeout).unref());
  };

  const followDevice = (path: string) => {
    const [collection, uid, , device] = path.split('/').filter(Boolean);
    if (collection !== 'status' || !uid || !device) return;
    checkLater(`${uid} ${device}`, () => {
      const sessions: { state?: string }[] = Object.values(
        tree.read(`status/${uid}/devices/${device}`) ?? {},
      );
      if (!sessions.some(({ state }) => state === 'online')) showsFrom(uid, device).forEach(act);
    });
  };
  // After a restart nobody is connected yet: start the timers of all devices known from before.
  for (const [uid, { devices }] of Object.entries(tree.read('status') ?? {}))
    for (const device of Object.keys(devices ?? {})) followDevice(`status/${uid}/devices/${device}`);
  tree.writes$.subscribe(followDevice);

  channels.left$.subscribe(({ channel, holder }) => {
    const [uid, device] = holder.split(' ');
    if (!uid || !device) return;
    checkLater(`${channel} ${holder}`, () => {
      if (channels.hasHolder(channel, holder)) return;
      showsFrom(uid, device)
        .filter(({ id }) => tree.read(`videoChannels/${id}`) === channel)
        .forEach(act);
    });
  });
};
