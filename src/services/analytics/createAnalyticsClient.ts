import { randomUUID } from 'expo-crypto';
import { AppState, Platform } from 'react-native';
import { fetchWithTimeout } from '@/api/runtime';
import { appEnvironment } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import AppStorage from '@/services/storage/AppStorage';
import { buildRevision } from '@/services/updates/buildRevision';
import type { AnalyticsService } from './analyticsService';
import { createSessionClock } from './createSessionClock';

interface Message {
  messageId: string;
  timestamp: string;
  userId?: string;
  type: 'track' | 'identify';
  event?: string;
  properties?: object;
  context: object;
}

const UNSENT = 'com.kestrix.analytics.unsent';
const ANONYMOUS_ID = 'com.kestrix.analytics.anonymous-id';
const FLUSH_INTERVAL = 60_000;
const BATCH_SIZE = 100;
const MOST_KEPT = 1000;

const restoreAnonymousId = async () => {
  const stored = await AppStorage.getData(ANONYMOUS_ID);
  if (stored) return stored;
  const made = randomUUID();
  await AppStorage.storeData(ANONYMOUS_ID, made);
  return made;
};

/** Collects events and sends them in batches. What can't be sent now is kept, also over a restart. */
export const createAnalyticsClient = ({ endpoint, writeKey }: AnalyticsService) => {
  const sessionId = createSessionClock();
  const anonymousId = restoreAnonymousId();
  let unsent: Message[] = [];
  let userId: string | undefined;
  let isSending = false;

  const restored = AppStorage.getJSONData<Message[]>(UNSENT).then((kept) => {
    unsent = [...(kept ?? []), ...unsent];
  });
  const keep = () => AppStorage.storeJSONData(UNSENT, unsent);

  /**
   * Resolves to true if the messages needn't be sent again. After a 4xx response other than 429, a retry would be
   * useless.
   */
  const send = async (messages: Message[]) => {
    const device = { anonymousId: await anonymousId };
    const batch = messages.map((message) => ({ ...message, ...device }));
    const { ok, status } = await fetchWithTimeout(endpoint, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ batch, sentAt: new Date().toISOString(), writeKey }),
      keepalive: AppState.currentState !== 'active',
    });
    return ok || (status >= 400 && status < 500 && status !== 429);
  };
  const flush = async () => {
    await restored;
    if (isSending) return;
    isSending = true;
    try {
      for (let batch = unsent.slice(0, BATCH_SIZE); batch.length; batch = unsent.slice(0, BATCH_SIZE)) {
        if (!(await send(batch))) break;
        unsent = unsent.filter((message) => !batch.includes(message));
      }
    } catch (failure) {
      onErrorIgnore(failure);
    } finally {
      isSending = false;
      await keep();
    }
  };
  void flush();
  setInterval(flush, FLUSH_INTERVAL);

  const add = (message: Pick<Message, 'type' | 'event' | 'properties'>, at = new Date()) => {
    const complete: Message = {
      ...message,
      messageId: randomUUID(),
      timestamp: at.toISOString(),
      userId,
      context: {
        app: { version: appEnvironment.version, build: buildRevision.code },
        os: { name: Platform.OS },
        sessionId: sessionId(at),
      },
    };
    unsent = [...unsent, complete].slice(-MOST_KEPT);
  };

  return {
    track: (event: string, properties?: object, at?: Date) => add({ type: 'track', event, properties }, at),
    identify: (uid: string) => {
      userId = uid;
      add({ type: 'identify' });
    },
    /** Call this when the app may end at any moment: stores the unsent events, and tries to send them. */
    leave: () => {
      void keep();
      void flush();
    },
  };
};
