import { format } from 'node:util';
import { createHub } from '@backend/hub/hub';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { seedMarket } from '@backend/seed';
import { handleFlags } from '@backend/server/flagService';
import { createOutsideShops, OUTSIDE_SHOPS } from '@backend/server/outsideShops';
import { StackActions } from '@react-navigation/native';
import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import { hideAsync } from 'expo-splash-screen';
import { AppState, DeviceEventEmitter, Linking, Platform, StyleSheet, View } from 'react-native';
import { App } from '@/app/App';
import { pages } from '@/app/routes/pages';
import { ErrorFallback } from '@/components/errors/ErrorFallback';
import type { AppSheetName } from '@/components/navigation/AppBottomSheetParams';
import { NavigationContainerRefProvider } from '@/components/navigation/NavigationContainerRefProvider';
import type { RootStackParamList, RouteName } from '@/components/navigation/routes';
import { onboardingPushPostItemFromApiItem } from '@/domain/onboardingPosts/OnboardingPushPostItem';
import type { Profile } from '@/domain/profile/Profile';
import type { SentReferralGift } from '@/domain/referral/referralGifts';
import { cloud } from '@/services/cloud';
import * as cloudOpening from '@/services/cloud/openCloud';
import { Timestamp } from '@/wire/values';
import { drawingFaults } from './drawingFaults';

// The notification prompt covers every page until it is answered, which hides the page from queries.
configure({ defaultIncludeHiddenElements: true });

// The local backend runs in this process.
jest.mock('@/services/environment', () => {
  process.env.EXPO_PUBLIC_LOCAL_BACKEND = 'http://localhost';
  return jest.requireActual('@/services/environment');
});
jest.mock('@/services/cloud/local/webSocketTransport', () => ({
  webSocketTransport: () => require('@/services/cloud/local/directTransport').directTransport(mockHub),
}));
jest.mock('@/services/chat/gateway/openGatewaySocket', () => ({
  openGatewaySocket: () => ({ setToken() {}, dispose() {} }),
}));

// Apart from that, only native modules are mocked.
jest.mock('expo-video', () => {
  const player = { play() {}, pause() {}, addListener: () => ({ remove() {} }), currentTime: 0 };
  return { VideoView: 'VideoView', useVideoPlayer: () => player };
});
jest.mock('expo-camera', () => {
  const granted = async () => ({ granted: true });
  return {
    CameraView: 'CameraView',
    Camera: { getCameraPermissionsAsync: granted, getMicrophonePermissionsAsync: granted },
  };
});
jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: async () => true, hideAsync: jest.fn() }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  randomUUID: require('node:crypto').randomUUID,
}));
jest.mock('expo-updates', () => ({
  ...jest.requireActual('expo-updates'),
  checkForUpdateAsync: async () => ({ isAvailable: false }),
}));
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'DateTimePicker' }));
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const measure = (width: number, height: number) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: measure(390, 844),
    measureFirstChildLayout: measure(390, 844),
    measureItemLayout: measure(195, 300),
  };
});

// With fake timers, a busy machine can't fail a test. The long timeout is for Babel, which takes real time.
jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
jest.setTimeout(300_000);

// Pages subscribe to their streams only while the app is in the foreground.
AppState.currentState = 'active';

const mockHub = createHub();
const { documents, accounts } = mockHub;
seedMarket(mockHub, { mediaUrl: 'http://localhost/media', now: Date.now() });

routeFetchToHub(mockHub);
const askApi = globalThis.fetch;
globalThis.fetch = async (input, init) => {
  const request = () => new Request(String(input), init);
  const { pathname } = new URL(String(input), 'http://localhost');
  if (pathname.startsWith(OUTSIDE_SHOPS)) return createOutsideShops(documents)(request());
  if (pathname === '/v1/initialize') return handleFlags(request());
  return askApi(input, init);
};

const PHONE = { x: 0, y: 0, width: 390, height: 844 };
const laidOut = new WeakSet<object>();
/** Reports a size to all new views: many components render their content only once they know it. */
const layOut = () => {
  for (const view of screen.UNSAFE_root.findAll(
    ({ type, props }) => typeof type === 'string' && props.onLayout,
  )) {
    if (laidOut.has(view)) continue;
    laidOut.add(view);
    view.props.onLayout({ nativeEvent: { layout: PHONE }, persist() {} });
  }
};

const faults = new Set<string>();
beforeEach(() => {
  faults.clear();
  jest.spyOn(console, 'error').mockImplementation((...told) => void faults.add(format(...told)));
});

/** Advances the time by 100 ms. Fails on a logged error, an error page or a view that the phone app can't render. */
const step = async () => {
  await act(async () => {
    layOut();
    await jest.advanceTimersByTimeAsync(100);
  });
  for (const { props } of screen.UNSAFE_queryAllByType(ErrorFallback)) faults.add(format(props.error));
  for (const fault of [screen.toJSON() ?? []].flat().flatMap(drawingFaults)) faults.add(fault);
  expect([...faults]).toEqual([]);
};
const MOST_STEPS = 50;
const stepUntil = async (isDone: () => unknown) => {
  for (let steps = 0; steps < MOST_STEPS && !isDone(); steps++) await step();
};
/** Gives the page time to load the rest of its content. */
const settle = async (seconds = 1) => {
  for (let steps = 0; steps < 10 * seconds; steps++) await step();
};
const see = async (text: string | RegExp) => {
  await stepUntil(() => screen.queryAllByText(text).length);
  expect(screen.getAllByText(text)).not.toEqual([]);
  await settle();
};

const navigation = () => screen.UNSAFE_queryByType(NavigationContainerRefProvider)?.props.navigationRef;
const openPages = (): string[] =>
  navigation()
    .getRootState()
    .routes.map(({ name }: { name: string }) => name);
const topPage = () => openPages().at(-1);

/** Renders a new app for each page: if a stack is reset under an open modal page, it loses the next page. */
const open = async (uid: string, name?: string, params?: unknown) => {
  await cloudOpening.openCloud();
  await cloud.auth.signInWithCustomToken(accounts.customToken(uid));
  render(<App />);
  await stepUntil(() => navigation()?.isReady());
  if (name) act(() => navigation().navigate(name, params));
};

interface Row<Params> {
  params?: Params;
  /** The signed-in user; by default a buyer. */
  as?: string;
  /** A text on the page; missing if the page has none. */
  shows?: string | RegExp;
  /** The route where the user ends up, if the page redirects. */
  endsOn?: RouteName;
  /** The home page opens this page automatically for this user. */
  opensItself?: boolean;
}

const SELLER = 'mossandclay';
const NEW_SELLER = 'glowroom';
documents.update(`profiles/${NEW_SELLER}`, { createdAt: Timestamp.fromMillis(Date.now() + 1000) });
const seller = { ...documents.get(`profiles/${SELLER}`), id: SELLER } as Profile;
// Some clients store null in place of a missing field.
documents.update('profiles/felix', { username: null });
const clip = { sellerId: SELLER, clipId: 'glaze-in-the-sun' };
const clipTitle = 'Harbor Blue in the morning sun';
const liveStreamId = 'kiln-opening';
const pickup = documents.list('orders', { where: [['pickupStatus', '==', 'packed']] })[0]?.id ?? '';
const nothing = () => {};
const receivedReferralGift = {
  ...documents.get('referralGifts/amber-candle'),
  id: 'for-wren',
  receiverId: 'wren',
  expiredAt: Timestamp.now(),
  referralGiftingLink: { userId: 'ada', profile: documents.get('profiles/ada') },
} as unknown as SentReferralGift;
documents.set('sentReferralGifts/for-wren', { ...receivedReferralGift });

const rows: { [Name in RouteName]: Row<RootStackParamList[Name]> } = {
  home: { shows: 'Feed' },
  me: { shows: 'My Activity' },
  mime: { shows: 'My Activity' },
  storefront: { as: SELLER, shows: 'Start a Live Show' },
  onboarding: { shows: 'Get Started' },
  _auth: { shows: 'Log in with phone number' },
  _wallet: { params: { screen: 'chooseWallet', params: { liveStreamId } }, shows: 'Connect your Wallet' },
  _patreon: { params: { screen: 'loginPatreon', params: { liveStreamId } }, shows: 'Log in with Patreon' },
  _onboarding: { shows: 'Home & Ceramics' },
  _camera: { params: { type: 'video' }, shows: 'Capture' },
  _mediaPreview: {
    params: {
      type: 'video',
      url: 'http://localhost/media/a.mp4',
      retakeButtonText: 'Retake',
      onRetake: nothing,
      onConfirm: nothing,
    },
    shows: 'Retake',
  },
  _appBottomSheet: {
    params: { initialScreen: '_shopSearchSettings', initialParams: { onConfirm: nothing } },
    shows: 'Sort Products',
  },
  _guideToDownloadApp: { shows: 'Google Play' },
  _embeddedWebviewPage: {
    params: { uri: 'http://localhost/legal/terms', title: 'Small print' },
    shows: 'Small print',
  },
  _notificationPermission: { shows: 'Can we notify you?' },
  _otaUpdatesLogs: { shows: 'OTA Updates Logs' },
  _confirmation: {
    params: { title: 'Are you sure?', content: 'It is for good.', onConfirm: nothing },
    shows: 'It is for good.',
  },
  search: { shows: 'Fern Street' },
  settings: { shows: 'Address Book' },
  deleteMyAccount: { shows: /^Thanks for using/ },
  ordersFlow: {
    as: 'cuddlepost',
    params: { screen: 'orderDetail', params: { orderId: pickup } },
    shows: 'Complete',
  },
  _orderStatusUpdatedNotification: { as: 'ada', params: { orderId: pickup }, shows: 'READY FOR PICKUP' },
  termsOfService: { shows: 'Terms of Service' },
  privacyPolicy: { shows: 'Privacy Policy' },
  categoryDiscovery: { params: { categoryId: 'row-home' }, shows: 'Moss & Clay' },
  featuredEvents: { shows: 'Collectors Night' },
  featuredStores: { shows: 'Fern Street' },
  discoveryEvent: { params: { eventId: 'makers-market' }, shows: 'Kiln opening: what survived?' },
  profile: { params: { uid: 'ada' }, shows: '@ada_lindgren' },
  sellerProfile: { params: { sellerUrlCode: SELLER }, shows: 'Speckled Breakfast Mug' },
  userProfile: { params: { username: 'marcus_bell' }, shows: '@marcus_bell' },
  _sellerOnboarding: { as: NEW_SELLER, opensItself: true, shows: 'You are almost set!' },
  _categoriesConfirm: { as: SELLER, shows: 'Why are my categories important?' },
  becomeASeller: { as: 'felix', shows: 'Cash In' },
  setupRovanta: { as: SELLER, shows: 'Welcome To Rovanta' },
  scheduleShow: { as: 'oakandwhistle', shows: 'Video Preview' },
  createRovanta: { as: 'cuddlepost', shows: 'DM Preview:' },
  editRovanta: { as: 'cuddlepost', params: { id: 'adopt-barnaby' }, shows: 'New in: Barnaby the Bear' },
  startRovanta: { as: 'cuddlepost', endsOn: 'createRovanta', shows: 'DM Preview:' },
  createKesClip: {
    as: SELLER,
    params: { screen: '_clipInfo', params: { videoUri: 'file:///a.mp4' } },
    shows: 'Speckled Breakfast Mug',
  },
  editKesClip: {
    as: SELLER,
    params: { screen: '_clipInfo', params: { video: { type: 'clips', key: 'a', id: 'a', clipId: 'a' } } },
    shows: 'Edit Clip',
  },
  goLive: { as: 'oakandwhistle', shows: 'Show details' },
  showcase: { params: { urlCode: `live_show_${liveStreamId}` }, shows: 'Kiln opening: what survived?' },
  shareplay: { shows: 'Start SharePlay' },
  storeListingDetail: { params: { storeId: SELLER, listingId: 'moon-vase' }, shows: 'Buy Now' },
  _editListing: { as: SELLER, params: { type: 'new', onCreate: nothing }, shows: 'New listing' },
  messages: { as: 'ada', shows: 'Private Messages (3)' },
  _chat: { as: 'ada', params: { targetUserId: 'glowroom' }, shows: /^Try the amber one/ },
  _searchChatUsers: { shows: /^Type a search keyword/ },
  _shopSearch: { shows: 'Search' },
  review: { params: { id: 'june-moon-vase' }, shows: 'CUSTOMER REVIEW' },
  kesclip_v1: { params: clip, endsOn: '_anyVideoClips', shows: clipTitle },
  shopifyClips: {
    params: { sellerId: `shopify_${SELLER}`, clipId: 'in-a-shopify-shop' },
    shows: 'Speckled Breakfast Mug',
  },
  zqClips: {
    params: { sellerId: `zq_${SELLER}`, clipId: 'in-a-partner-shop' },
    shows: 'Speckled Breakfast Mug',
  },
  userBadge: {
    params: { userId: 'ada', userBadgeId: documents.list('profiles/ada/badges')[0]?.id ?? '' },
    endsOn: '_appBottomSheet',
    shows: /^Earned on/,
  },
  referralGifting: {
    params: { id: 'amber-candle', c: 'LINK1' },
    endsOn: '_referralGiftingClaimGift',
    shows: /^Your friend Ada/,
  },
  _reclaimReferral: { shows: 'Referral Claim' },
  _referralGiftingSendGift: { shows: 'Amber & Cedar Candle' },
  _referralGiftingClaimGift: { params: { receivedReferralGift }, shows: /^Your friend Ada/ },
  _share: { params: { target: { type: 'profile', profile: seller } }, shows: 'Copy Link' },
  _anyVideoClips: {
    params: {
      source: {
        type: 'list',
        videos: [
          {
            type: 'clips',
            key: 'a',
            id: 'a',
            clipId: 'a',
            author: seller,
            videoTitle: 'Wet clay',
            videoURL: 'http://localhost/media/a.mp4',
          },
        ],
      },
    },
    shows: 'Wet clay',
  },
  slacklogin: { endsOn: 'home', shows: 'Feed' },
  _tutorials: { params: { video: 'gifting' } },
  _continuousOnboardingPostItem: {
    params: {
      item: onboardingPushPostItemFromApiItem({
        id: 'a',
        contentType: 'video',
        videoUrl: 'http://localhost/media/a.mp4',
        visibleTo: [],
      }),
      onCtaButtonPress: nothing,
      onClose: nothing,
      onFinished: nothing,
    },
    shows: 'Close Window',
  },
  debugPanel: { shows: 'Debug Panel' },
};

test.each(['home', ...Object.keys(pages)] as RouteName[])('the page %s opens', async (name) => {
  const row = rows[name];
  await open(row.as ?? 'wren', row.opensItself ? undefined : name, row.params);
  await (row.shows ? see(row.shows) : settle());
  expect(topPage()).toBe(row.endsOn ?? name);
});

test.each([
  ['_storeInfo', 'Featured Store Cover *'],
  ['_storeCategorySettings', 'Hold and drag around the categories above to reorder'],
  ['_storeReel', 'Upload and set a new store preview video'],
  ['_shippingOptions', 'Default Shipping Method'],
  ['_storefrontListings', 'Speckled Breakfast Mug'],
  ['_payout_method', 'Pending balance'],
  ['_integrationPage', 'Inactive'],
  ['_shopifyConnect', '.myshopify.com'],
])('the settings page %s opens for a seller', async (page, shows) => {
  await open(SELLER, 'settings', { screen: page, params: {} });
  await see(shows);
});

test('a review opens as a sheet over the sent reviews', async () => {
  await open('ada', 'settings', { screen: '_sentReviews' });
  await see('The Paper Lantern');
  for (const first of screen.getAllByText('Review').slice(0, 1)) fireEvent.press(first);
  await see('Select one');
  expect(topPage()).toBe('settings');
});

test('a partial withdrawal is made once and reported as submitted, even if its response is lost', async () => {
  documents.update(`readonlyProfiles/${SELLER}`, { withdrawableBalance: 100 });
  await open(SELLER, 'settings', { screen: '_payout_withdraw' });
  await see('$100.00');
  fireEvent.changeText(screen.getByPlaceholderText('100'), '40');
  fireEvent.press(screen.getByText('Withdraw $40.00'));
  await see('Routing Number');
  loseResponse(`/users/${SELLER}/withdraw-transactions`);
  fireEvent.press(screen.getByText('Confirm'));
  await see('Withdraw submitted');
  expect(documents.get(`readonlyProfiles/${SELLER}`)?.withdrawableBalance).toBe(60);
});

const glowRoom = { sellerId: 'glowroom', onShare: nothing };
test.each<[AppSheetName, object, string | RegExp]>([
  ['_shareStoreFavoriteList', glowRoom, 'Lavender Hour Candle'],
  ['_shareCollectionList', glowRoom, 'Fig Leaf Candle'],
  [
    '_shareOrderList',
    { criterion: { mode: 'purchased', buyerId: 'ada', sellerId: 'glowroom' } },
    '1x Fig Leaf Candle',
  ],
  ['_notCustomerTip', glowRoom, 'See Store'],
  ['_sellerIsHostingShowTip', { sellerId: SELLER, liveshow: `live_show_${liveStreamId}` }, 'Join live show'],
  ['_reportChatMessage', { message: { from: { userId: SELLER } } }, 'Aggressive Language'],
  ['_chatSettings', {}, 'Auto Announcement'],
  ['_chatSheet', { targetUserId: 'glowroom', transient: true }, 'By Glow Room'],
])('the chat sheet %s opens', async (initialScreen, initialParams, shows) => {
  await open('ada', '_appBottomSheet', { initialScreen, initialParams });
  await see(shows);
});

test('a buyer buys a product in the sheet of a live show', async () => {
  const press = async (text: string) => {
    await see(text);
    fireEvent.press(screen.getByText(text));
  };
  await open('wren', 'showcase', {
    urlCode: `live_show_${liveStreamId}`,
    present: 'listing_rainy-day-teapot',
  });
  await press('Buy Now');
  await see('$98.10');
  await press('Confirm');
  await see(/^Your Order#/);
  await press('Done');
  await settle();
  expect(screen.queryByText(/^Your Order#/)).toBeNull();
  expect(documents.get(`liveStreams/${liveStreamId}/listings/rainy-day-teapot`)?.quantity).toBe(1);
});

test('a user sends a free gift from the referrals page, and each attempt creates a new link', async () => {
  const press = async (text: string) => {
    await see(text);
    fireEvent.press(screen.getByText(text));
  };
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await open('wren', 'settings', { screen: '_referrals' });
  await press('Send a gift to a friend');
  await press('Garden Green Tea');
  await see('Select');
  expect(screen.getByRole('button', { name: 'Select' })).toBeDisabled();
  await press('100 g');
  await press('Select');
  await press('Message');
  await see('Successfully sent the gift link?');
  act(() => navigation().goBack());
  await press('Email');
  await press('Yes');
  await press('Done');
  await settle();
  expect(topPage()).toBe('settings');

  const shareTarget = { referralGiftId: 'garden-tea', variantId: 'garden-tea-100-g' };
  const links = documents.list('links', {
    where: [
      ['userId', '==', 'wren'],
      ['type', '==', 'REFERRAL_GIFTING'],
    ],
  });
  expect(links.map(({ data }) => data.method).sort()).toEqual(['EMAIL', 'SMS']);
  for (const { id, data } of links) {
    expect(data).toMatchObject({ shareTarget });
    expect(Linking.openURL).toHaveBeenCalledWith(expect.stringContaining(id));
  }
});

const sharedClip = `kesclip_v1/${clip.sellerId}/${clip.clipId}`;
test.each([
  [sharedClip, '_anyVideoClips'],
  ['referralGifting/amber-candle?c=LINK2', '_referralGiftingClaimGift'],
])('the link %s opens its page only once when it starts the app', async (link, page) => {
  jest.mocked(Linking.getInitialURL).mockResolvedValueOnce(`kestrix://${link}`);
  await open('wren');
  await settle(3);
  expect(topPage()).toBe(page);
  expect(openPages().filter((name) => name === page)).toHaveLength(1);
});

test('a page opened over a show fills the screen instead of appearing as an iPhone sheet', async () => {
  await open('wren', 'showcase', { urlCode: `live_show_${liveStreamId}` });
  await see('Kiln opening: what survived?');
  act(() => navigation().navigate('userProfile', { username: 'marcus_bell' }));
  await see('@marcus_bell');
  const margins: number[] = [];
  for (let view = screen.getByText('@marcus_bell').parent; view; view = view.parent)
    if (typeof view.type === 'string')
      margins.push(Number(StyleSheet.flatten(view.props.style)?.marginBottom ?? 0));
  expect(Math.max(...margins)).toBe(0);
});

test('a link to another product opens above an open checkout, which is still there after going back', async () => {
  await open('ada', 'storeListingDetail', { storeId: SELLER, listingId: 'moon-vase' });
  await see('Buy Now');
  fireEvent.press(screen.getByText('Buy Now'));
  await see('Send as a gift');
  act(() => navigation().navigate('storeListingDetail', { storeId: SELLER, listingId: 'rainy-day-teapot' }));
  await see('Buy Now');
  act(() => navigation().goBack());
  await see('Send as a gift');
});

test('an app that fails to start shows the error instead of the splash screen', async () => {
  jest.spyOn(cloudOpening, 'openCloud').mockRejectedValueOnce(new Error('This build has no cloud.'));
  jest.mocked(hideAsync).mockClear();
  render(<App />);
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(screen.getByText('Oops')).toBeOnTheScreen();
  expect(screen.getByText(/This build has no cloud/)).toBeOnTheScreen();
  expect(hideAsync).toHaveBeenCalledTimes(1);
});

const moveKeyboard = (move: 'Show' | 'Hide', screenY: number) => {
  const events =
    Platform.OS === 'ios' ? ['keyboardWillChangeFrame', `keyboardWill${move}`] : [`keyboardDid${move}`];
  const endCoordinates = { screenY, height: PHONE.height - screenY };
  for (const event of events) DeviceEventEmitter.emit(event, { duration: 0, endCoordinates });
};
/** The top of a hidden keyboard: the screen's bottom, on Android without the system bars. */
const noKeyboard = PHONE.height - (Platform.OS === 'ios' ? 0 : 72);
/** The sum of all paddings that lift a field from the bottom of the screen. */
const roomBelow = (field: string) => {
  let room = 0;
  for (let view = screen.getByPlaceholderText(field).parent; view; view = view.parent)
    if (typeof view.type === 'string')
      room += Number(StyleSheet.flatten(view.props.style)?.paddingBottom ?? 0);
  return room;
};
test.each<[string, RouteName, object]>([
  ['Say something...', 'showcase', { urlCode: `live_show_${liveStreamId}` }],
  ['Say Hi', '_chat', { targetUserId: 'glowroom' }],
  ['000-000-0000', 'onboarding', { initialRouteName: '_phoneNumber' }],
])(
  'the field "%s" on the page %s moves up for the keyboard, and back down when it closes',
  async (field, page, params) => {
    jest
      .mocked(View.prototype.measureInWindow)
      .mockImplementation((tell) => tell(0, 0, PHONE.width, PHONE.height));
    await open('ada', page, params);
    await stepUntil(() => screen.queryAllByPlaceholderText(field).length);
    await settle();
    const before = roomBelow(field);
    act(() => moveKeyboard('Show', 500));
    await settle();
    expect(roomBelow(field)).toBe(before + PHONE.height - 500);
    act(() => moveKeyboard('Hide', noKeyboard));
    await settle();
    expect(roomBelow(field)).toBe(before);
  },
);

test('a link that waited for the sign-in opens once the user has signed in', async () => {
  jest.mocked(Linking.getInitialURL).mockResolvedValueOnce(`kestrix://${sharedClip}`);
  documents.update('config/public_config', { auth: { required_for_mobile: true } });
  await cloudOpening.openCloud();
  await cloud.auth.signOut();
  render(<App />);
  await see('Get Started');
  await act(() => cloud.auth.signInWithCustomToken(accounts.customToken('wren')));
  act(() => navigation().dispatch(StackActions.replace('home')));
  await settle(3);
  expect(topPage()).toBe('_anyVideoClips');
});
