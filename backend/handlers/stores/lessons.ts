import { pageOf } from '@backend/handlers/search/search';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { OnboardingPost } from '@/api/models/search';
import { isId } from '@/wire/paths';

export const lessonHandlers: Handlers = {
  searchApiControllerGetOnboardingPushes: ({ params, me, market: { documents } }) => {
    requireUser(me);
    const posts = documents
      .list('onboardingPushes', { order: [['startTime', params.order ?? 'asc']] })
      .filter(({ id }) => params.id?.includes(id) ?? true)
      .map(({ id, data: { embedCode, startTime, ...post } }) => ({ id, ...post }) as OnboardingPost);
    return pageOf(posts, params);
  },

  onboardingPushApiControllerAddViewedOnboardingPush: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.storeId);
    const { onboardingPushId: id } = params.addViewedOnboardingPushRequest;
    if (!isId(id) || !documents.has(`onboardingPushes/${id}`))
      refuse('NOT_FOUND', 'This post does not exist.');
    documents.set(`stores/${uid}/onboardingPushes/${id}`, { viewed: true }, { merge: true });
  },
};
