import { mayEnter } from '@backend/handlers/shows/admissions';
import type { Handlers } from '@backend/rest/router';
import type { ShowRow } from '@/api/models/search';
import { liveShows, upcomingShows } from './discovery';
import { findWords } from './findWords';
import { pageOf } from './search';

export const showSearchHandlers: Handlers = {
  searchApiControllerSearchShows: ({ params, me, market: { documents } }) => {
    const look = { documents, me, categoryRowId: params.categoryRowId };
    const hasWords = findWords(params.query);
    const live = liveShows(look)
      // Leaves out shows that this user can't enter, as the results play automatically one after the other.
      .filter(({ liveStreamId }) => mayEnter(documents, liveStreamId, me))
      .filter(({ liveStream: { title, primary } }) =>
        hasWords(title, primary.profile.storeFrontName, primary.profile.username),
      )
      .map(({ liveStream }) => ({ showType: 'liveStream' as const, liveStream }));
    const announced = upcomingShows(look)
      .filter(({ upcomingShow: { title, user } }) => hasWords(title, user.storeFrontName, user.username))
      .map(({ upcomingShow }): ShowRow => ({ showType: 'upcomingShow', upcomingShow }));
    return pageOf([...live, ...announced], params);
  },
};
