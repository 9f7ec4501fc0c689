import { useEffect, useRef } from 'react';
import { useOnboardingPresenter } from '@/appComponents/onboarding/presenter/useOnboardingPresenter';
import { randomValue } from '@/domain/basics/randomValue';
import type { CategorizedResource } from '@/domain/profile/CategorizedResource';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { captureException } from '@/services/errors/captureException';
import { userCategorizedResourcesQuery } from '@/services/profiles/userCategorizedResourcesQuery';
import { useCurrentUserCategories } from '@/services/session/useCurrentUserCategories';

const debug = makeDebug('feeds', isDebugEnabled('videoFeeds'));

const slugsOf = (resources: Pick<CategorizedResource, 'category'>[]) =>
  resources
    .map(({ category }) => category.slug)
    .sort()
    .join(', ');

/** When to ask for the user's interests: after 3 to 10 videos, then half as often each time. */
export const createPromptSchedule = () => {
  let bounds = { from: 3, to: 10 };
  const draw = () => Math.round(randomValue(bounds.from, bounds.to));
  let interval = draw();
  let askedAt = 0;
  return {
    isDue: (viewCount: number) => viewCount > askedAt && (viewCount - askedAt) % interval === 0,
    asked(viewCount: number) {
      askedAt = viewCount;
      bounds = { from: bounds.from * 2, to: bounds.to * 2 };
      interval = draw();
    },
  };
};

interface CategoriesPresenterProps {
  userId: string | undefined;
  videoViewCount: number;
  onCategoriesUpdated: () => void;
}

/** Now and then asks users who haven't chosen any interests yet to do so. */
export const CategoriesPresenter = ({
  userId,
  videoViewCount,
  onCategoriesUpdated,
}: CategoriesPresenterProps) => {
  const categories = useCurrentUserCategories();
  const { present } = useOnboardingPresenter('user-preferences');
  const schedule = useRef<ReturnType<typeof createPromptSchedule>>(undefined);
  schedule.current ??= createPromptSchedule();

  const compare = usePersistFn(async (uid: string) => {
    const { docs } = await userCategorizedResourcesQuery(uid).get();
    const chosen = slugsOf(docs.map((document) => document.data()).filter((data) => data !== undefined));
    if (categories && chosen === slugsOf(categories)) return;
    debug('new categories: %s', chosen);
    onCategoriesUpdated();
  });
  const ask = usePersistFn(() => {
    if (!userId || categories?.length || !schedule.current?.isDue(videoViewCount)) return;
    schedule.current.asked(videoViewCount);
    present(userId, {
      completionBehavior: 'default',
      onCompleted: () => void compare(userId).catch(captureException),
    }).catch(captureException);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: checks again after each further video
  useEffect(ask, [ask, videoViewCount]);
  return null;
};
