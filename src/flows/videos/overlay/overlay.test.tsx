/*
 * Renders the whole video overlay against an in-memory backend and checks what a user sees and
 * where a press leads. The documents in `hub` supply the data, `showOverlay` mounts a video with
 * the contexts of its player, and `after` lets the asynchronous updates settle. Navigation is
 * replaced by a recorder that fills `mockOpened`, and opened URLs are caught by a spy. One table
 * covers texts and buttons, and two longer tests follow presses through changing data.
 */
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Alert, Linking } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { AudioController } from '@/components/playback/AudioController';
import { type AnyVideo, AnyVideoType, ClipFileType } from '@/domain/anyVideo/AnyVideo';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { AnyVideoContext } from '@/flows/videos/content/AnyVideoContext';
import {
  AnyVideoClipsContext,
  type AnyVideoClipsContextValue,
} from '@/flows/videos/player/AnyVideoClipsContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { AnyVideoContentOverlay } from './AnyVideoContentOverlay';

/**
 * The `mock` prefix is needed: Jest hoists `jest.mock` above the imports and lets its factories
 * refer only to outer variables named this way.
 */
const mockOpened: unknown[] = [];
const mockOpen = (name: string, params: object) => mockOpened.push([name, params]);
jest.mock('@/components/navigation/useRootNavigation', () => ({
  useRootNavigation: () => ({
    push: mockOpen,
    navigate: mockOpen,
    // Dispatched actions are recorded in the same form as `push` and `navigate`, so the tests need
    // not care which way the overlay navigates.
    dispatch: ({ payload }: { payload: { name: string; params: object } }) =>
      mockOpen(payload.name, payload.params),
    getState: () => ({ routeNames: ['_share'] }),
  }),
}));
jest.mock('@/components/navigation/useSafeNavBack', () => ({ useSafeNavBack: () => jest.fn() }));
jest.mock('@/components/navigation/useAppModalNavigation', () => ({ useAppModalNavigation: () => ({}) }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents } = hub;
// The cloud client and `fetch` both lead to the same hub, so a document written by a test is what
// either route finds.
provideCloud(openClient(hub));
routeFetchToHub(hub);
/**
 * Nothing here clears this spy, so its call count runs on through the file. The product test
 * relies on no earlier press having opened a URL.
 */
const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

/** Runs `work`, and waits until the screen has updated. */
const after = (work: () => unknown = () => {}) =>
  act(async () => {
    await work();
    // The pause is inside `act`, so state updates that arrive after `work` has resolved are
    // applied before the next assertion.
    await sleep(50);
  });

const ann = { id: 'ann', storeFrontName: 'Moss' };
const bo = { id: 'bo', username: 'bo' };
/**
 * The two prices differ on purpose. The table expects $45.00 wherever the vase shows, with or
 * without a `variantId`, so the 48 of the listing itself must not appear.
 */
const vase = {
  id: 'vase',
  name: 'Moon vase',
  price: 48,
  variants: [{ id: 'blue', name: 'Blue', price: 45 }],
};
const of = (id: string) => ({ key: id, id, author: ann });
const clip = { ...of('glaze'), type: AnyVideoType.Clips, clipId: 'glaze' };
/**
 * Builds a clip whose product is sold on an outside site. Only the URL varies, so one test can use
 * a web address and a `tel:` one.
 */
const soldAt = (productUrl: string) => ({
  ...clip,
  fileType: ClipFileType.ShopifyClips,
  videoTitle: 'Glaze',
  listings: [
    { ...vase, shopifyProductInfo: { shopDomain: 's', productId: 'p', productHandle: 'h', productUrl } },
  ],
});
const shopClip = soldAt('https://shop.test/vase');
const review = { ...of('r1'), type: AnyVideoType.Review, messageId: 'r1', author: bo, from: bo, to: ann };

interface Place extends Partial<AnyVideoClipsContextValue> {
  /**
   * Becomes `available$` with the value reversed. It is taken out before the other fields are
   * spread into the clips context.
   */
  isOver?: boolean;
}

const showOverlay = ({ isOver = false, ...player }: Place, video: AnyVideo) => {
  const context = {
    video,
    show$: new BehaviorSubject<CurrentShow | undefined>(
      CurrentShow.Seller.create(ann, { id: 'ann', name: 'Moss', profile: ann }),
    ),
    loaded$: new BehaviorSubject(true),
    available$: new BehaviorSubject(!isOver),
  };
  // The defaults describe a phone layout with the product stack on. `player` is spread last, so a
  // row overrides only what it names, such as `productStack: false` for the review.
  const clips: AnyVideoClipsContextValue = {
    listRef: createRef(),
    productStack: true,
    initialIndex: 0,
    currentIndex$: new BehaviorSubject(0),
    activeLiveStreamId$: new BehaviorSubject<string | undefined>(undefined),
    pageSize: { width: 390, height: 800 },
    isMobileLayout: true,
    ...player,
  };
  // The overlay takes these two as props as well, and reading them from the merged value keeps
  // props and context in agreement.
  const { nested, embedded } = clips;
  render(
    <ServiceFactoryProvider>
      <AudioController>
        <AnyVideoClipsContext value={clips}>
          <AnyVideoContext value={context}>
            <AnyVideoContentOverlay video={video} nested={nested} embedded={embedded} visible active />
          </AnyVideoContext>
        </AnyVideoClipsContext>
      </AudioController>
    </ServiceFactoryProvider>,
  );
  return after();
};

/**
 * Repeated texts count once, at their first place. The order is that of rendering, and the table
 * compares it exactly.
 */
const words = () => [...new Set(screen.queryAllByText(/./).map(({ props: { children } }) => children))];
/**
 * Buttons without a label become an empty array and so vanish from the flattened list.
 */
const buttons = () => screen.getAllByRole('button').flatMap(({ props }) => props.accessibilityLabel ?? []);

beforeEach(() => {
  // Emptying the array in place keeps the one that `mockOpen` pushes to. The listing below has to
  // be written again for each test because one test deletes it.
  mockOpened.length = 0;
  documents.set('profiles/ann', { ...ann, userType: 'seller' });
  documents.set('stores/ann/publicListings/vase', vase);
});

const product = ['Moon vase', '$45.00'];
const person = ['Moss', 'Follow Moss'];
const common = ['Share', 'Mute', 'More'];
const stack = 'Show all products';

// Each row gives the place, the video, and then the expected texts and button labels in order. The
// blank title of the second row must leave no text behind. The review row switches the stack off
// and names the variant `blue`, which turns the product's name into "Blue - Moon vase".
test.each<[what: string, place: Place, video: AnyVideo, words: string[], buttons: string[]]>([
  ['a clip without products', {}, clip, ['@Moss'], [...person, 'Close', ...common, stack]],
  [
    'a clip with a product',
    {},
    { ...clip, videoTitle: '  ', listings: [vase] },
    ['FEATURED PRODUCT', ...product, '@Moss'],
    [...person, 'Close', ...common],
  ],
  [
    'a clip of an outside shop',
    {},
    shopClip,
    ['FEATURED PRODUCT', ...product, '@Moss', 'Glaze'],
    ['Close', 'Mute'],
  ],
  ['an outside shop’s clip on the shop’s own page', { embedded: true }, shopClip, product, ['Mute']],
  [
    'a review, which features the seller',
    { productStack: false },
    { ...review, variantId: 'blue', listings: [vase] },
    ['CUSTOMER REVIEW', 'Blue - Moon vase', '$45.00', '@Moss'],
    [...person, 'Close', 'Share', 'Like', 'Mute', 'More'],
  ],
  [
    'a thank-you, which features its sender',
    {},
    { ...review, type: AnyVideoType.ThankYou },
    ['THANK YOU VIDEO', '@bo'],
    ['bo', 'Follow bo', 'Close', ...common, stack],
  ],
  [
    'a live show that has ended, in the home feed',
    { nested: true, isOver: true },
    { ...of('kiln'), type: AnyVideoType.LiveStream, liveStreamId: 'kiln' },
    ['LIVE', 'Show is Over', '@Moss'],
    [...person, ...common, stack],
  ],
])(
  'the overlay shows the right texts and buttons for %s',
  async (_what, place, video, shownWords, shownButtons) => {
    await showOverlay(place, video);
    // The video's id is expected as the last text in every case, and the button that copies it as
    // the first button, so the rows leave both out.
    expect(words()).toEqual([...shownWords, video.id]);
    expect(buttons()).toEqual(["Copy the video's id", ...shownButtons]);
  },
);

// The stages run from the normal case to the refused one. With its document present, the listing
// opens in the app; once that is deleted, the same press leads to the seller's profile. An outside
// product goes to `Linking` instead.
test('a product opens where it is sold, but a URL that is not a web page is refused', async () => {
  await showOverlay({}, { ...clip, listings: [vase] });
  await after(() => fireEvent.press(screen.getByText('Moon vase')));
  expect(mockOpened).toMatchObject([['storeListingDetail', { storeId: 'ann', listingId: 'vase' }]]);

  screen.unmount();
  documents.delete('stores/ann/publicListings/vase');
  await showOverlay({}, { ...clip, listings: [vase] });
  await after(() => fireEvent.press(screen.getByText('Moon vase')));
  // Records pile up within a test, so `{}` stands for the entry already checked above.
  expect(mockOpened).toMatchObject([{}, ['profile', { uid: 'ann' }]]);

  screen.unmount();
  await showOverlay({}, shopClip);
  await after(() => fireEvent.press(screen.getByText('Moon vase')));
  expect(openUrl.mock.calls).toEqual([['https://shop.test/vase']]);

  screen.unmount();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  await showOverlay({}, soldAt('tel:900'));
  await after(() => fireEvent.press(screen.getByText('Moon vase')));
  // After the `tel:` product, the URL count is still 1 and the navigation count still 2. The
  // single alert is the only new effect.
  expect([openUrl.mock.calls.length, alert.mock.calls.length, mockOpened.length]).toEqual([1, 1, 2]);
});

// The overlay stays mounted throughout, so the button has to follow the data by itself. Its label
// is part of the check, since `getByLabelText` throws if "Moss is live" appears too late or stays
// too long.
test('the featured seller’s button opens their live show, or else their profile', async () => {
  await showOverlay({}, clip);
  await after(() => fireEvent.press(screen.getByLabelText('Moss')));
  await after(() =>
    documents.set('liveStreams/kiln', {
      title: 'Kiln opening',
      permission: ShowPermission.All,
      primary: {
        userId: 'ann',
        profile: ann,
        status: { initialized: true, finished: false, aborted: false },
      },
    }),
  );
  await after(() => fireEvent.press(screen.getByLabelText('Moss is live')));
  // The dotted key reaches the nested field, which ends the show without rewriting the rest of the
  // document.
  await after(() => documents.update('liveStreams/kiln', { 'primary.status.finished': true }));
  await after(() => fireEvent.press(screen.getByLabelText('Moss')));
  expect(mockOpened).toMatchObject([
    ['profile', { uid: 'ann', scene: 'video_clip_page' }],
    ['showcase', { urlCode: 'live_show_kiln' }],
    ['profile', { uid: 'ann' }],
  ]);
});
