import { firstValueFrom, from, race, timer } from 'rxjs';
import { cloud, serverNow } from '@/services/cloud';
import { clearAsyncStorageExceptDebugFlags } from '@/services/debugFlags/clearAsyncStorageExceptDebugFlags';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { getSessionId } from '@/services/identity/getSessionId';
import { whileStorageClears } from '@/services/identity/storageCleared';
import { getCurrentUser } from './getCurrentUser';
import { runLogoutSteps } from './onLogout';
import { sessionDoc } from './sessionDoc';

/** In ms. Without a connection the write never ends, and the user would wait for ever. */
const LONGEST_WAIT = 5000;

const markSessionLoggedOut = async (uid: string) => {
  const { sessionId, newSession } = await getSessionId();
  if (newSession) return;
  const write = sessionDoc(uid, sessionId).set({ loggedIn: false, loggedOutAt: serverNow }, { merge: true });
  await firstValueFrom(race(from(write), timer(LONGEST_WAIT)));
};

/** Signs out, unless the server refuses to end the session. A user who signs in meanwhile stays signed in. */
export const logout = async () => {
  const user = getCurrentUser();
  if (!user) return;
  await markSessionLoggedOut(user.uid);
  if (user.uid !== getCurrentUser()?.uid) return;
  await cloud.auth.signOut();
  runLogoutSteps();
  whileStorageClears(clearAsyncStorageExceptDebugFlags().catch(onErrorIgnore));
};
