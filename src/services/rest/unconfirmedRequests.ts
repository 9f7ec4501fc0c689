import AsyncStorage from '@react-native-async-storage/async-storage';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** An attempt to send a request, which may have been carried out even if its response was lost. */
interface UnconfirmedRequest {
  /** Lets a later attempt find out whether this one went through. Must survive JSON. */
  trace?: unknown;
  /** The time of the latest attempt. */
  at: number;
  isAnswered?: boolean;
  /** The user has seen the result. */
  isSeen?: boolean;
}

const PREFIX = 'live.kestrix.openTry/';
const LIFETIME = 24 * 60 * 60 * 1000;

/**
 * Whether a storage key belongs to an `UnconfirmedRequest`. Sign-out keeps it: a user who signs in again must not pay
 * twice.
 */
export const isUnconfirmedRequestKey = (key: string) => key.startsWith(PREFIX);

/** Requests that needn't survive a reload or couldn't be stored. Null marks a stored one that couldn't be removed. */
const inMemory = new Map<string, UnconfirmedRequest | null>();

/** The absolute value also covers a device whose clock was set back. */
const isWithin = (at: number, age: number) => Math.abs(Date.now() - at) < age;

const isCurrent = (value: unknown): value is UnconfirmedRequest =>
  value instanceof Object && 'at' in value && typeof value.at === 'number' && isWithin(value.at, LIFETIME);

const read = async (key: string) => {
  try {
    const kept: unknown = inMemory.has(key)
      ? inMemory.get(key)
      : JSON.parse((await AsyncStorage.getItem(PREFIX + key)) ?? 'null');
    return isCurrent(kept) ? kept : undefined;
  } catch (failure) {
    // A device whose storage can't be read must not keep the user from buying.
    onErrorIgnore(failure);
  }
};

const write = async (key: string, kept: UnconfirmedRequest | null) => {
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
  return keys.filter(isUnconfirmedRequestKey).map((key) => key.slice(PREFIX.length));
};

const find = async (key: string) => {
  const kept = await read(key);
  return kept?.isSeen ? undefined : kept;
};

let latestTurn: Promise<unknown> = Promise.resolve();
/** Runs read-then-write steps one after the other, so that a second press finds the request of the first. */
const alone = <Result>(act: () => Promise<Result>) => {
  const turn = latestTurn.then(act);
  latestTurn = turn.catch(onErrorIgnore);
  return turn;
};

/**
 * Requests whose result the user hasn't seen yet, by a key that describes the request. They can survive a reload: their
 * key then begins with the user's id and a slash, and all windows of a browser share them for a day.
 */
export const unconfirmedRequests = {
  alone,
  find,
  /** Call it before the request is sent. */
  keep: async (key: string, trace: unknown, outlastsReload = true) => {
    const kept = { trace, at: Date.now() };
    if (!outlastsReload) return void inMemory.set(key, kept);
    await write(key, kept);
    for (const other of await keysOnDevice()) if (!(await read(other))) await write(other, null);
  },
  forget: (key: string) => write(key, null),
  /** Records a response. Resolves to false if one with the same trace has been recorded already, in any window. */
  recordResponse: (key: string, trace: string) =>
    alone(async () => {
      const kept = await read(key);
      // A new purchase with the same key has begun meanwhile, perhaps in another window.
      if (kept && kept.trace !== trace) return true;
      await write(key, { at: Date.now(), ...kept, trace, isAnswered: true });
      return !kept?.isAnswered;
    }),
  /** Whether any window has received a response to this attempt. */
  hasResponse: async (key: string, trace: string) => {
    const kept = await read(key);
    return kept?.trace === trace && kept.isAnswered === true;
  },
  /** Call it when the user has seen the result. Until then, another press only repeats this attempt. */
  see: (key: string, trace: unknown) =>
    alone(async () => {
      const kept = await read(key);
      if (kept && JSON.stringify(kept.trace) === JSON.stringify(trace))
        await write(key, { ...kept, isSeen: true });
    }),
  /** Whether the user has such a request that is at most `age` ms old. */
  hasAny: async (userId: string, age = LIFETIME) => {
    const own = [...inMemory.keys(), ...(await keysOnDevice())].filter((key) => key.startsWith(`${userId}/`));
    const unconfirmed = await Promise.all(own.map(find));
    return unconfirmed.some((kept) => kept && isWithin(kept.at, age));
  },
  /** Removes finished requests from the device, as they reveal what the user has bought. */
  forgetSeen: async () => {
    for (const key of await keysOnDevice()) if (!(await find(key))) await write(key, null);
  },
};
