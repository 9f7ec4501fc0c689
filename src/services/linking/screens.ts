const ignored = () => undefined;

/** A URL must not set parameters that are records or callbacks. */
const parse = {
  order: ignored,
  records: ignored,
  message: ignored,
  onFinish: ignored,
  onPageViewed: ignored,
};
const orders = (orderPath: string, exact: boolean) => ({
  orderDetail: { path: orderPath, exact, parse },
  orderReview: { path: `${orderPath}/review`, exact, parse },
  orderRefundHistory: { path: `${orderPath}/refunds`, exact, parse },
  orderCancellationHistory: { path: `${orderPath}/cancellations`, exact, parse },
});

/** The URL path of every page that has one. */
export const screens = {
  messages: 'messages',
  home: {
    screens: {
      videoFeeds: '',
      discovery: 'discovery/:categoryUrlCode?',
      shop: 'shop/:categoryUrlCode?',
      // Shows the storefront or the buyer's own page. The tabs have the same paths as in `storefront` and `me`.
      user: { path: 'user', screens: { home: '', collections: 'collection' } },
    },
  },
  storefront: {
    path: 'storefront',
    screens: {
      home: '',
      orders: 'orders',
      inventory: 'inventory',
      clips: 'clips',
      rovantas: 'rovantas',
    },
  },
  me: {
    path: 'me',
    screens: {
      activities: '',
      orders: 'orders',
      collections: 'collection',
    },
  },
  onboarding: {
    path: 'login',
    // A URL must not choose an inner page or set a callback.
    parse: { screen: ignored, state: ignored, onCreated: ignored, onDone: ignored, onCancel: ignored },
  },
  termsOfService: 'terms-of-service',
  privacyPolicy: 'privacy-policy',
  mime: 'mime',
  setupRovanta: {
    path: 'rovanta/setup',
    parse: {
      isActive: (text: string) => text !== 'false',
      screen: ignored,
      state: ignored,
      onFinished: ignored,
      onClosed: ignored,
    },
  },
  startRovanta: 'rovanta/start',
  createRovanta: {
    path: 'rovanta/create',
    parse: { id: ignored, screen: ignored, state: ignored, onDone: ignored },
  },
  editRovanta: { path: 'rovanta/edit', parse: { screen: ignored, state: ignored, onDone: ignored } },
  featuredEvents: 'featured-events',
  featuredStores: 'featured-stores',
  categoryDiscovery: 'discovery/category/:categoryId',
  discoveryEvent: 'discovery/events/:eventId',
  becomeASeller: 'become-a-seller',
  review: 'review/:id',
  kesclip_v1: 'kesclip_v1/:sellerId/:clipId',
  shopifyClips: 'shopifyClips/:sellerId/:clipId',
  zqClips: 'zqClips/:sellerId/:clipId',
  referralGifting: 'referralGifting/:id',
  userBadge: 'userBadge/:userBadgeId',
  storeListingDetail: 'products/:storeId/:listingId',
  debugPanel: 'debugPanel',
  slacklogin: 'slacklogin',
  scheduleShow: { path: 'schedule', parse: { screen: ignored, state: ignored } },
  createKesClip: 'kesclip/create',
  editKesClip: 'kesclip/edit',
  deleteMyAccount: 'delete-my-account',
  shareplay: 'shareplay',
  goLive: { path: 'goLive', parse: { screen: ignored, state: ignored } },
  search: {
    path: 'search',
    exact: true,
    initialRouteName: 'accounts',
    screens: { accounts: 'accounts', shows: 'shows', products: 'products' },
  },
  settings: {
    path: 'settings',
    initialRouteName: '_main',
    screens: {
      abTest: 'abTest',
      followers: 'followers',
      followings: 'followings',
      ordersFlow: { path: 'orders', initialRouteName: '_orderList', screens: orders(':orderId', false) },
    },
  },
  ordersFlow: { path: 'orders', screens: orders('orders/:orderId', true) },
  profile: {
    path: 'profile/:uid',
    exact: true,
    initialRouteName: 'home',
    screens: {
      home: {
        path: '',
        initialRouteName: 'Main',
        screens: {
          Main: '',
          Clips: 'clips',
          Shows: 'shows',
          Storefront: 'storefront',
          Feeds: 'feed',
          Reviews: 'reviews',
        },
      },
      about: 'about',
    },
  },
  sellerProfile: {
    path: ':sellerUrlCode',
    exact: true,
    initialRouteName: 'home',
    screens: {
      home: {
        path: '',
        initialRouteName: 'Main',
        screens: { Main: '', Clips: 'clips', Shows: 'shows', Feeds: 'feed' },
      },
      about: 'about',
    },
  },
  userProfile: {
    path: ':username',
    exact: true,
    parse: { username: (text: string) => text.slice(1) },
    stringify: { username: (name: string) => `@${name}` },
    initialRouteName: 'home',
    // Both buyers and sellers have user names, so these are the tabs of either profile.
    screens: {
      home: {
        path: '',
        initialRouteName: 'Main',
        screens: { Main: '', Clips: 'clips', Shows: 'shows', Feeds: 'feed', Reviews: 'reviews' },
      },
      about: 'about',
    },
  },
  showcase: ':urlCode',
} as const;
