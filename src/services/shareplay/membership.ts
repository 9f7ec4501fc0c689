import { filter, firstValueFrom } from 'rxjs';
import type { Profile } from '@/domain/profile/Profile';
import { currentShowToWatching } from '@/domain/shareplay/watching';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { cloud, serverNow } from '@/services/cloud';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import { requireUserId } from '@/services/session/requireUserId';
import { availableSessionsOf, sharePlaySessions, viewingOf } from './sessionDocuments';

const myProfile = () => {
  const uid = requireUserId();
  return firstValueFrom(
    currentUserProfile$.pipe(filter((profile): profile is Profile => profile?.id === uid)),
  );
};

const writeEntry = (sessionId: string, user: Profile) =>
  viewingOf(sessionId)
    .doc(user.id)
    .set({ userId: user.id, user, waiving: false, createdAt: serverNow, updatedAt: serverNow });

/** Uses a transaction, so that members who join or leave at the same moment don't overwrite each other's change. */
const changeMembers = (sessionId: string, change: (userIds: string[]) => string[]) =>
  cloud.firestore().runTransaction(async (transaction) => {
    const ref = sharePlaySessions().doc(sessionId);
    const session = (await transaction.get(ref)).data();
    if (!session) throw new Error('This session does not exist.');
    transaction.set(ref, { ...session, userIds: change(session.userIds), updatedAt: serverNow });
  });

export const startSession = async () => {
  const creator = await myProfile();
  const { id } = await sharePlaySessions().add({
    userIds: [creator.id],
    available: true,
    creatorId: creator.id,
    creator,
    createdAt: serverNow,
    updatedAt: serverNow,
  });
  await writeEntry(id, creator);
  return { sessionId: id, creator };
};

export const leaveSession = async (sessionId: string) => {
  const uid = currentUserId();
  if (!uid) return;
  // Delete the entry first: only members may write there.
  await viewingOf(sessionId).doc(uid).delete();
  await changeMembers(sessionId, (userIds) => userIds.filter((id) => id !== uid));
  AnalyticEvents.default.sharePlaySessionLeft({ sessionId });
};

/** Leaves all other sessions first, since a user can only be in one. */
export const joinSession = async (sessionId: string) => {
  const user = await myProfile();
  const { docs } = await availableSessionsOf(user.id).get();
  for (const { id } of docs) if (id !== sessionId) await leaveSession(id);
  await changeMembers(sessionId, (userIds) => [...userIds.filter((id) => id !== user.id), user.id]);
  await writeEntry(sessionId, user);
};

export const endSession = (sessionId: string) =>
  sharePlaySessions().doc(sessionId).set({ available: false, updatedAt: serverNow }, { merge: true });

/** Shows the other members what the user is watching. With `waiving`, also invites them to join there. */
export const sharePlayViewed = async (
  show: CurrentShow,
  profile: Profile,
  sessionId: string,
  waiving = false,
) => {
  const watching = currentShowToWatching(show);
  if (watching)
    await viewingOf(sessionId)
      .doc(profile.id)
      .set({ watching, updatedAt: serverNow, waiving }, { merge: true });
};
