/*
 * Tests three parts of the onboarding posts: the queue that decides which post opens and when, the
 * mapping from navigation state to page types, and the HTML built for an article. The queue runs
 * without any user interface: `start` gives it plain functions that record what it does, and fake
 * timers move it forward.
 */
import { BehaviorSubject } from 'rxjs';
import type { OnboardingPost } from '@/api/models/search';
import type { OnboardingPostParams } from '@/components/navigation/routes';
import { kStorefrontHowToUrl } from '@/domain/constants';
import { onboardingPushPostItemFromApiItem } from '@/domain/onboardingPosts/OnboardingPushPostItem';
import { continuousOnboardingNotification$ } from '@/services/onboardingPosts/continuousOnboardingNotification$';
import { buildOnboardingPostHtml } from './post/buildOnboardingPostHtml';
import { createPostQueue } from './presenter/createPostQueue';
import { pageTypeOf } from './presenter/pageTypes';

jest.useFakeTimers();

/**
 * By default a post may open on all pages and for the "Business" store type, which is also the
 * type `standOn` reports. A case overrides only what it is about.
 */
const post = (id: string, more?: Partial<OnboardingPost>) =>
  onboardingPushPostItemFromApiItem({
    id,
    contentType: 'video',
    appearOnAllScreens: true,
    visibleTo: ['Business'],
    ...more,
  });

/**
 * Starts a queue and returns its records and controls. `pages` keeps the parameters of each opened
 * page, so a test can call `onClose` or `onFinished` as the page would.
 */
const start = (posts: ReturnType<typeof post>[], initialPostId?: string) => {
  const pages: OnboardingPostParams[] = [];
  const viewed: string[] = [];
  const queue = createPostQueue({
    presentedPostIds$: new BehaviorSubject<string[]>([]),
    paused: { current: false },
    initialPostId,
    // Finds every requested post but "gone", which stands for one that no longer exists.
    search: async (ids) => ids.filter((id) => id !== 'gone').map((id) => post(id)),
    openPage: (page) => pages.push(page),
    markViewed: async (id) => viewed.push(id),
  });
  closeQueue = queue.close;
  const standOn = (pageType?: string) => queue.update({ posts, pageType, storeType: 'Business' });
  // Lets the given time pass, then returns the ids of all pages opened so far, not only the new
  // ones. The async timer function also lets pending promises settle, which the search needs.
  const opened = async (milliseconds = 2000) => {
    await jest.advanceTimersByTimeAsync(milliseconds);
    return pages.map(({ item }) => item.id).join(' ');
  };
  return { pages, viewed, standOn, opened };
};
let closeQueue = () => {};
// Closes the queue of each test, so that it does not go on reacting to the shared notification
// subject during the next one.
afterEach(() => closeQueue());

test('posts open one at a time, only on their own pages and for their store types', async () => {
  const { pages, viewed, standOn, opened } = start([
    post('creators', { visibleTo: ['Creator'] }),
    post('shop', { appearOnAllScreens: false, appearOnSpecificPages: ['app:shopping'] }),
    post('first'),
    post('second'),
    post('third'),
  ]);
  // Without a page type nothing opens, not even a post meant for all pages.
  standOn(undefined);
  expect(await opened()).toBe('');
  standOn('app:home');
  // Two page changes in a row must still open only one post. "creators" is skipped for its store
  // type and "shop" for its page.
  standOn('app:discovery');
  expect(await opened()).toBe('first');
  pages[0]?.onClose();
  // Closing is not enough for the next post: "first" has been marked as viewed, but "second" waits
  // for `onFinished`.
  expect([await opened(), viewed]).toEqual(['first', ['first']]);
  pages[0]?.onFinished();
  // The repeated call must not count twice, or "third" would open as well.
  pages[0]?.onFinished();
  expect(await opened()).toBe('first second');
});

test('after a call-to-action press only posts from notifications open, and a test one is not marked as viewed', async () => {
  const { pages, viewed, standOn, opened } = start([post('first'), post('second')]);
  standOn('app:home');
  await opened();
  // This post is already open, so its notification must not open it again.
  continuousOnboardingNotification$.next({ id: 'first' });
  expect(await opened()).toBe('first');
  // The call to action pauses the queue, so "second" stays away even though "first" has finished.
  // The notification below still gets through.
  for (const report of ['onCtaButtonPress', 'onClose', 'onFinished'] as const) pages[0]?.[report]();
  continuousOnboardingNotification$.next({ id: 'pushed', test: 'true' });
  expect(await opened()).toBe('first pushed');
  pages[1]?.onClose();
  expect([pages[1]?.testMode, viewed]).toEqual([true, ['first']]);
});

// An `initialPostId` is looked up by search, as it need not be among the given posts. If the
// search finds nothing, the queue goes on with its usual posts.
test.each([
  ['launched', 'launched'],
  ['gone', 'first'],
])(
  'if a notification for the post "%s" has started the app, the post "%s" opens first',
  async (initialPostId, first) => {
    const { standOn, opened } = start([post('first')], initialPostId);
    standOn('app:home');
    expect(await opened()).toBe(first);
  },
);

/**
 * Builds a route with a nested navigator whose last screen is the current one: two screens give
 * index 1.
 */
const inside = (name: string, type: string, ...screens: string[]) => ({
  name,
  state: { type, index: screens.length - 1, routes: screens.map((screen) => ({ name: screen })) },
});
// A nested screen without a page type of its own gives undefined rather than its parent's type, as
// "_payments" shows. For web pages the address decides.
test.each([
  [inside('home', 'tab', 'discovery'), 'app:discovery'],
  [inside('home', 'tab', 'user'), undefined],
  [inside('settings', 'stack', '_main'), 'app:settings'],
  [inside('settings', 'stack', '_main', '_payout_method'), 'app:settings:payout'],
  [inside('settings', 'stack', '_main', '_payments'), undefined],
  [{ name: '_embeddedWebviewPage', params: { uri: kStorefrontHowToUrl } }, 'app:seller:how-to'],
  [{ name: '_embeddedWebviewPage', params: { uri: 'https://elsewhere.example' } }, undefined],
])('the route %j has the page type %s', (route, pageType) => {
  expect(pageTypeOf({ index: 0, routes: [route] })).toBe(pageType);
});

// The link's address hides its scheme behind a leading space and a tab, which browsers ignore, so
// a plain comparison of the text would miss it.
test('an article keeps its formatting, but nothing that could run a script', () => {
  const html = buildOnboardingPostHtml({
    title: '1 < 2</title><script>a()</script>',
    summary: '<b onclick="a()">Bold</b><script>a()</script>',
    content:
      '<a href=" java\tscript:a()">x</a><img src=x onerror=a()><svg onload=a()><iframe srcdoc="a()"></iframe>' +
      '<video src="https://f.example/1.mp4"></video><video src="https://f.example/2.mp4"></video>',
  });
  expect(html).not.toMatch(/<script|onclick|onerror|onload|script:a|<iframe/);
  expect(html).toContain('<h1>1 &lt; 2');
  expect(html).toContain('<b>Bold</b>');
  // Both videos get the time suffix, but only the first one gets controls and preloaded metadata.
  expect(html.match(/<video [^>]*>/g)).toEqual([
    '<video preload="metadata" controls src="https://f.example/1.mp4#t=0.1">',
    '<video src="https://f.example/2.mp4#t=0.1">',
  ]);
});
