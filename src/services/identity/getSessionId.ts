import AsyncStorage from '@react-native-async-storage/async-storage';
import { Subject } from 'rxjs';
import { storageCleared } from './storageCleared';
import { storedId } from './storedId';

export const SESSION_KEY = 'com.kestrix.session.key';

export const madeSessionId$ = new Subject<string>();

/** Returns the id of the signed-in user's session, and makes one if there is none. */
export const getSessionId = async () => {
  await storageCleared();
  const { id, isNew } = await storedId(AsyncStorage, SESSION_KEY);
  if (isNew) madeSessionId$.next(id);
  return { sessionId: id, newSession: isNew };
};
