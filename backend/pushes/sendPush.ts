import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents, Market } from '@backend/market';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { PushNotificationPayload } from '@/domain/push/PushMessage';

export type PushMarket = Pick<Market, 'documents' | 'pushes'>;

interface Push {
  title: string;
  body: string;
  data: PushNotificationPayload;
  /** The receiver's setting for this kind of message. It is on until the user turns it off. */
  flag?: `notification${string}`;
  /**
   * The user whose action the message is about: receivers who have blocked this user don't get it. Leave it out for
   * orders, gifts and offers, which nobody should miss.
   */
  from?: string;
}

export const sendPush = (
  { documents, pushes }: PushMarket,
  uid: string,
  { title, body, data, flag, from }: Push,
) => {
  if (flag && documents.get(`privateProfiles/${uid}`)?.[flag] === false) return;
  if (from && documents.has(`profiles/${uid}/blocked/${from}`)) return;
  pushes.deliver(uid, { notification: { title, body }, data });
};

export const nameOf = (documents: Documents, uid: string) =>
  screenNameOrNicknameWithInitial(profileCopy(documents, uid));

export const followersOf = (documents: Documents, uid: string) =>
  documents
    .list('profiles')
    .map(({ id }) => id)
    .filter((id) => documents.has(`profiles/${id}/followings/${uid}`));

const showTypes: Record<string, string> = {
  liveStreams: 'liveStream',
  upcomingShows: 'upcomingShow',
  showEvents: 'showEvent',
};

/** Returns the fields by which a message refers to a show. `show` is a path like "liveStreams/id". */
export const showFields = (show: string) => {
  const [collection = '', showId] = show.split('/');
  return { showType: showTypes[collection], showId };
};
