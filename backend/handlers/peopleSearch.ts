import type { Documents } from '@backend/market';
import type { Handlers } from '@backend/rest/router';
import type { AccountItem, FollowItem } from '@/api/models/search';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { compare } from '@/services/cloud/local/values';
import { findWords } from './findWords';
import { profileCopy } from './profileCopy';
import { pageOf } from './search';

/** People are found by the beginning of any of their names. */
const findPeople = (documents: Documents, uids: string[], query: string | null | undefined) => {
  const start = query?.trim().toLowerCase() ?? '';
  return uids
    .map((uid) => profileCopy(documents, uid))
    .filter(({ username, firstName, lastName }) =>
      [username, firstName, lastName].some((name) => name?.toLowerCase().startsWith(start)),
    );
};

const toRow = ({ id, username, firstName = '', lastName = '', avatar }: Profile) => ({
  id,
  username,
  firstName,
  lastName,
  avatar,
});

const followersOf = (documents: Documents, uid: string) =>
  Number(documents.get(`userStats/${uid}`)?.followerCount ?? 0);

export const peopleSearchHandlers: Handlers = {
  searchApiControllerSearchAccounts: ({ params, market: { documents } }) => {
    const hasWords = findWords(params.query);
    const found = documents
      .list('profiles')
      .map(({ id }) => profileCopy(documents, id))
      .filter((profile) => !params.isSeller || isSeller(profile))
      .filter(({ storeFrontName, username, firstName, lastName }) =>
        hasWords(storeFrontName, username, firstName, lastName),
      )
      .sort((a, b) => followersOf(documents, b.id) - followersOf(documents, a.id));
    return pageOf(found as AccountItem[], params);
  },
  searchApiControllerSearchProfilesFollowings: ({ params, market: { documents } }) => {
    const { userId, query, sortBy, order, userType } = params;
    const followings = documents.list(`profiles/${userId}/followings`);
    const since = new Map(followings.map(({ id, data }) => [id, data.createdAt]));
    const way = order === 'desc' ? -1 : 1;
    const found = findPeople(documents, [...since.keys()], query)
      .map((profile) => ({ ...profile, timestamp: since.get(profile.id) }))
      .filter((profile) => !userType?.length || userType.some((type) => type === profile.userType))
      .sort((a, b) => way * compare(a[sortBy ?? 'timestamp'] ?? null, b[sortBy ?? 'timestamp'] ?? null));
    return pageOf(found as FollowItem[], params);
  },
  searchApiControllerSearchLiveStreamAudiences: ({ params, market: { documents } }) => {
    const watching = documents.list(`liveStreams/${params.liveStreamId}/viewers`, {
      where: [['isWatching', '==', true]],
    });
    const uids = watching.map(({ id }) => id);
    return pageOf(findPeople(documents, uids, params.query).map(toRow), params);
  },
  searchApiControllerSearchProfilesFollowers: ({ params, market: { documents } }) => {
    const uids = documents
      .list('profiles')
      .map(({ id }) => id)
      .filter((id) => documents.has(`profiles/${id}/followings/${params.userId}`));
    return pageOf(findPeople(documents, uids, params.query).map(toRow), params);
  },
};
