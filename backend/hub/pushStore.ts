import type { Pushes } from '@backend/market';
import type { PushMessage } from '@/domain/push/PushMessage';
import { newId } from '@/wire/paths';
import type { ServerEvent } from '@/wire/protocol';

const LONGEST_TRAY = 20;

export interface PushWindow {
  /** Who is signed in there now. */
  readonly uid: string | null;
  isVisible: boolean;
  tell(event: ServerEvent): void;
}

export interface PushStore extends Pushes {
  windows: Set<PushWindow>;
  /** By user: what came while none of their windows was in view, the newest first. */
  trays: Map<string, PushMessage[]>;
  /** A press in the tray: the message waits for the next window of its receiver that comes into view. */
  press(messageId: string): void;
  takePressed(uid: string): PushMessage | null;
}

/** Stands in for the messaging service and for the system's tray. Neither outlives the process. */
export const createPushStore = (): PushStore => {
  const windows = new Set<PushWindow>();
  const trays = new Map<string, PushMessage[]>();
  const pressed = new Map<string, PushMessage>();
  return {
    windows,
    trays,
    deliver: (uid, content) => {
      const message = { ...content, messageId: newId() };
      const own = [...windows].filter((window) => window.uid === uid);
      for (const window of own) window.tell({ event: 'push', message, isVisible: window.isVisible });
      if (!own.some(({ isVisible }) => isVisible))
        trays.set(uid, [message, ...(trays.get(uid) ?? [])].slice(0, LONGEST_TRAY));
    },
    press: (messageId) => {
      for (const [uid, tray] of trays) {
        const message = tray.find((one) => one.messageId === messageId);
        if (message) pressed.set(uid, message);
      }
    },
    takePressed: (uid) => {
      const message = pressed.get(uid) ?? null;
      pressed.delete(uid);
      return message;
    },
  };
};
