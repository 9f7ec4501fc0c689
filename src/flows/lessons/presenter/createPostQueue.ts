import { concatMap, delay, filter, of, Subject, Subscription } from 'rxjs';
import type { OnboardingPostParams } from '@/components/navigation/routes';
import { isPostFor, type OnboardingPushPostItem } from '@/domain/onboardingPosts/OnboardingPushPostItem';
import type { PresenterState } from '@/flows/lessons/ContinuousOnboardingPresenterContext';
import { lessonsDebug as debug } from '@/flows/lessons/lessonsDebug';
import { continuousOnboardingNotification$ } from '@/services/onboardingPosts/continuousOnboardingNotification$';

const REQUEST_MS = 350;
const NOTIFICATION_MS = 1000;

type Request = Pick<OnboardingPostParams, 'item' | 'testMode'>;

interface PostQueueOptions extends PresenterState {
  initialPostId?: string;
  search(ids: string[]): Promise<OnboardingPushPostItem[]>;
  openPage(params: OnboardingPostParams): void;
  markViewed(postId: string): Promise<unknown>;
}
interface Situation {
  posts: OnboardingPushPostItem[];
  pageType?: string;
  storeType: string;
}

/**
 * Opens a seller's posts one at a time. Only a post from a push notification opens over another one, or while paused.
 */
export const createPostQueue = ({
  presentedPostIds$,
  paused,
  search,
  openPage,
  markViewed,
  ...given
}: PostQueueOptions) => {
  let { initialPostId } = given;
  let situation: Situation = { posts: [], storeType: '' };
  const alreadyPresentedIds = new Set<string>();
  /** Ids of the posts that are about to open or are open. */
  const underWay = new Set<string>();
  const presentRequests = new Subject<Request>();

  const request = ({ item, testMode }: Request) => {
    alreadyPresentedIds.add(item.id);
    underWay.add(item.id);
    presentRequests.next({ item, testMode });
  };

  const presentTarget = async (id: string, testMode?: boolean) => {
    debug('🎾 try to present target item: %s... ', id);
    if (underWay.has(id)) return debug('🟡 Item from notification %s is already being presented', id);
    underWay.add(id);
    const item = situation.posts.find((post) => post.id === id) ?? (await search([id])).at(0);
    if (item) return request({ item, testMode });
    debug.error('🔴 target item does not exist');
    underWay.delete(id);
    scheduleNext();
  };

  const scheduleNext = () => {
    const { posts, pageType, storeType } = situation;
    if (paused.current) return debug('⏸️ Paused, skipped');
    if (!pageType) return debug('Unexpected target page for onboarding post, skipped');
    if (underWay.size)
      return debug.warn('🟡 Onboarding post %s is currently presented, skipped. ', ...underWay);
    if (initialPostId) {
      debug('🚀 Presenting initial onboarding post %s', initialPostId);
      const id = initialPostId;
      initialPostId = undefined;
      return void presentTarget(id);
    }
    const item = posts.find(
      (post) => !alreadyPresentedIds.has(post.id) && isPostFor(post, pageType, storeType),
    );
    if (item) request({ item });
    else debug('🌈 No available onboarding post to present');
  };

  const presentPost = ({ item, testMode }: Request) => {
    const { id } = item;
    const takeOff = () => presentedPostIds$.next(presentedPostIds$.value.filter((other) => other !== id));
    debug('🚀 Presenting onboarding post %s', id);
    presentedPostIds$.next([...presentedPostIds$.value, id]);
    openPage({
      item,
      testMode,
      onCtaButtonPress: () => {
        paused.current = true;
      },
      onClose: () => {
        debug.success('🟢 Onboarding post %s will close', id);
        takeOff();
        if (!testMode) markViewed(id).catch((failure) => debug.error('error set post as read: %s', failure));
      },
      // Also called after the browser's Back, which doesn't call `onClose`.
      onFinished: () => {
        debug.success('🟢 Onboarding post %s is finished', id);
        takeOff();
        if (underWay.delete(id)) scheduleNext();
      },
    });
  };

  const running = new Subscription();
  running.add(presentRequests.pipe(delay(REQUEST_MS)).subscribe(presentPost));
  running.add(
    continuousOnboardingNotification$
      .pipe(
        filter((payload) => payload !== undefined),
        concatMap((payload) => of(payload).pipe(delay(NOTIFICATION_MS))),
      )
      .subscribe(({ id, test }) => {
        continuousOnboardingNotification$.next(undefined);
        debug('🚀 Presenting item from app notification: %s', id);
        void presentTarget(id, test === 'true');
      }),
  );

  return {
    update: (now: Situation) => {
      situation = now;
      scheduleNext();
    },
    close: () => running.unsubscribe(),
  };
};
