import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import type { Handlers } from '@backend/rest/router';
import type { SearchApiControllerSearchProfilesFollowersSortByEnum as FollowSort } from '@/api/enums/sorting';
import type { AccountItem, FollowItem } from '@/api/models/search';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { compare } from '@/wire/values';
import { findWords } from './findWords';
import { pageOf } from './search';

/** Finds the users who have a name that begins with the query. */
const findPeople = (documents: Documents, uids: string[], query: string | null | undefined) => {
  const start = query?.trim().toLowerCase() ?? '';
  return uids
    .map((uid) => profileCopy(documents, uid))
    .filter(({ username, firstName, lastName }) =>
      [username, firstName, lastName].some((name) => name?.toLowerCase().startsWith(start)),
    );
};

interface FollowFilters {
  query?: string | null;
  sortBy?: FollowSort | null;
  order?: string | null;
  userType?: readonly string[] | null;
}

/** `since` maps the ids of the users to search to the time when the follow began. */
const findFollows = (documents: Documents, since: Map<string, unknown>, filters: FollowFilters) => {
  const { query, sortBy, order, userType } = filters;
  const key = sortBy ?? 'timestamp';
  const way = order === 'desc' ? -1 : 1;
  return findPeople(documents, [...since.keys()], query)
    .map((profile) => ({ ...profile, timestamp: since.get(profile.id) }))
    .filter((profile) => !userType?.length || userType.some((type) => type === profile.userType))
    .sort((a, b) => way * compare(a[key] ?? null, b[key] ?? null)) as FollowItem[];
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
    const followings = documents.list(`profiles/${params.userId}/followings`);
    const since = new Map(followings.map(({ id, data }) => [id, data.createdAt]));
    return pageOf(findFollows(documents, since, params), params);
  },
  searchApiControllerSearchLiveStreamAudiences: ({ params, market: { documents } }) => {
    const watching = documents.list(`liveStreams/${params.liveStreamId}/viewers`, {
      where: [['isWatching', '==', true]],
    });
    const uids = watching.map(({ id }) => id);
    return pageOf(findPeople(documents, uids, params.query).map(toRow), params);
  },
  searchApiControllerSearchProfilesFollowers: ({ params, market: { documents } }) => {
    const since = new Map(
      documents.list('profiles').flatMap(({ id }): [string, unknown][] => {
        const following = documents.get(`profiles/${id}/followings/${params.userId}`);
        return following ? [[id, following.createdAt]] : [];
      }),
    );
    return pageOf(findFollows(documents, since, params), params);
  },
};
