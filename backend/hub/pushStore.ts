import type { Pushes } from '@backend/market';
import type { PushMessage } from '@/domain/push/PushMessage';
import { newId } from '@/wire/paths';
import type { ServerEvent } from '@/wire/protocol';

const LONGEST_TRAY = 20;

export interface PushWindow {
  /** The user who is signed in in this window. */
  readonly uid: string | null;
  isVisible: boolean;
  notify(event: ServerEvent): void;
}

export interface PushStore extends Pushes {
  windows: Set<PushWindow>;
  /** For each user, the messages that arrived while none of their windows was visible, newest first. */
  trays: Map<string, PushMessage[]>;
  /** Called when a message in the tray is pressed: the receiver's next window that becomes visible gets it. */
  press(messageId: string): void;
  takePressed(uid: string): PushMessage | null;
}

/** Stands in for the push service and the system's notification tray. Messages are lost when the process ends. */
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
      for (const window of own) window.notify({ event: 'push', message, isVisible: window.isVisible });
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
