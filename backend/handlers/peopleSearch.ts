import type { Documents } from '@backend/market';
import type { Handlers } from '@backend/rest/router';
import type { Profile } from '@/domain/profile/Profile';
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

export const peopleSearchHandlers: Handlers = {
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
