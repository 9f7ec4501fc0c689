import AsyncStorage from '@react-native-async-storage/async-storage';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** A request without an answer: what it asks for may be done. */
interface OpenTry {
  /** By this a later try finds out whether this one went through; it survives JSON. */
  trace?: unknown;
  /** When the latest was made. */
  at: number;
  isAnswered?: boolean;
  /** Somebody has read how it ended. */
  isSeen?: boolean;
}

const PREFIX = 'live.kestrix.openTry/';
const LIFETIME = 24 * 60 * 60 * 1000;

/** These outlast a sign-out as well: whoever signs in again must not pay twice. */
export const isOpenTryKey = (key: string) => key.startsWith(PREFIX);

/** What needs not outlast a reload, and what the device had no room for. */
const inMemory = new Map<string, OpenTry | null>();

/** Also after the device's clock was set back. */
const isWithin = (at: number, age: number) => Math.abs(Date.now() - at) < age;

const isCurrent = (value: unknown): value is OpenTry =>
  value instanceof Object && 'at' in value && typeof value.at === 'number' && isWithin(value.at, LIFETIME);

const read = async (key: string) => {
  try {
    const kept: unknown = inMemory.has(key)
      ? inMemory.get(key)
      : JSON.parse((await AsyncStorage.getItem(PREFIX + key)) ?? 'null');
    return isCurrent(kept) ? kept : undefined;
  } catch (failure) {
    // Nobody is kept from buying by a device that can't be read.
    onErrorIgnore(failure);
  }
};

const write = async (key: string, kept: OpenTry | null) => {
  try {
    await (kept
      ? AsyncStorage.setItem(PREFIX + key, JSON.stringify(kept))
      : AsyncStorage.removeItem(PREFIX + key));
    inMemory.delete(key);
  } catch (failure) {
    onErrorIgnore(failure);
    inMemory.set(key, kept);
  }
};

const keysOnDevice = async () => {
  const keys = await AsyncStorage.getAllKeys().catch((failure) => {
    onErrorIgnore(failure);
    return [];
  });
  return keys.filter(isOpenTryKey).map((key) => key.slice(PREFIX.length));
};

const find = async (key: string) => {
  const kept = await read(key);
  return kept?.isSeen ? undefined : kept;
};

let latestTurn: Promise<unknown> = Promise.resolve();
/** For who reads and then writes: of two presses at the same moment, the second finds the try of the first. */
const alone = <Result>(act: () => Promise<Result>) => {
  const turn = latestTurn.then(act);
  latestTurn = turn.catch(onErrorIgnore);
  return turn;
};

/**
 * The tries whose end nobody has seen yet, by what they ask for. A key begins with the user's id and a slash where the
 * try outlasts a reload: it does so for a day, in all windows of a browser.
 */
export const openTries = {
  alone,
  find,
  /** Before the request leaves. */
  keep: async (key: string, trace: unknown, outlastsReload = true) => {
    const kept = { trace, at: Date.now() };
    if (!outlastsReload) return void inMemory.set(key, kept);
    await write(key, kept);
    for (const other of await keysOnDevice()) if (!(await read(other))) await write(other, null);
  },
  forget: (key: string) => write(key, null),
  /** False when another window has heard the answer to this very try before. */
  hearAnswer: (key: string, trace: string) =>
    alone(async () => {
      const kept = await read(key);
      // Another window has begun a try of its own.
      if (kept && kept.trace !== trace) return true;
      await write(key, { at: Date.now(), ...kept, trace, isAnswered: true });
      return !kept?.isAnswered;
    }),
  /** Whether any window has heard the answer to this very try. */
  isAnswered: async (key: string, trace: string) => {
    const kept = await read(key);
    return kept?.trace === trace && kept.isAnswered === true;
  },
  /** An answer that comes after its page has closed is as good as lost: only who has read it wants another one. */
  see: (key: string, trace: unknown) =>
    alone(async () => {
      const kept = await read(key);
      if (kept && JSON.stringify(kept.trace) === JSON.stringify(trace))
        await write(key, { ...kept, isSeen: true });
    }),
  /** Whether a user has any that is not older than so many ms. */
  hasAny: async (userId: string, age = LIFETIME) => {
    const own = [...inMemory.keys(), ...(await keysOnDevice())].filter((key) => key.startsWith(`${userId}/`));
    const open = await Promise.all(own.map(find));
    return open.some((kept) => kept && isWithin(kept.at, age));
  },
  /** Leaves on the device only what is still open: what somebody has bought is nobody else's business. */
  forgetSeen: async () => {
    for (const key of await keysOnDevice()) if (!(await find(key))) await write(key, null);
  },
};
