import { useContext, useEffect, useState } from 'react';
import { useStore } from '@/appComponents/currentShow/useStore';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { ContinuousOnboardingPresenterContext } from '@/flows/lessons/ContinuousOnboardingPresenterContext';
import {
  useOnboardingPushes,
  useSearchOnboardingPushesPostItems,
} from '@/services/onboardingPosts/onboardingPushes';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { createPostQueue } from './createPostQueue';
import { useOnboardingPushTargetPageType } from './useOnboardingPushTargetPageType';

interface PresenterProps {
  sellerId: string;
  initialPostId?: string;
}

/** Renders nothing: opens a post's page when the seller is on the type of page that the post is meant for. */
const ContinuousOnboardingPresenter = ({ sellerId, initialPostId }: PresenterProps) => {
  const state = useContext(ContinuousOnboardingPresenterContext);
  const navigation = useRootNavigation();
  const { onboardingPushService } = useServiceFactory();
  const search = useSearchOnboardingPushesPostItems();
  const storeType = useStore(sellerId)?.storeType ?? 'Business';
  const posts = useOnboardingPushes(sellerId);
  const pageType = useOnboardingPushTargetPageType(sellerId);
  const [queue, setQueue] = useState<ReturnType<typeof createPostQueue>>();

  useEffect(() => {
    const opened = createPostQueue({
      ...state,
      initialPostId,
      search,
      openPage: (params) => navigation.push('_continuousOnboardingPostItem', params),
      markViewed: (onboardingPushId) =>
        onboardingPushService.onboardingPushApiControllerAddViewedOnboardingPush({
          storeId: sellerId,
          addViewedOnboardingPushRequest: { onboardingPushId },
        }),
    });
    setQueue(opened);
    return opened.close;
  }, [state, initialPostId, search, navigation, onboardingPushService, sellerId]);
  useEffect(() => queue?.update({ posts, pageType, storeType }), [queue, posts, pageType, storeType]);
  return null;
};
export default ContinuousOnboardingPresenter;
