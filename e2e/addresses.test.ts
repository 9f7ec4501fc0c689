import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { walk } from './walk';
import { staysWithinReach } from './withinReach';

/** Identifies a page by words, or by the name of a control, that only this page has. */
type Sign = string | RegExp | { tab: string } | { label: string };
/** `forVisitors` is set where a signed-out visitor sees something else than Mia, who is signed in as a seller. */
type Row = [address: string, sign: Sign, forVisitors?: Sign];

const ORDER = 'order-1003';
const signInFirst = 'Please sign in first.';
const signInCard = /Log in with phone number|phone number/i;
const clip = 'Speckled Breakfast Mug';

const orderPages = (root: string): Row[] => [
  [root, 'Orders', signInFirst],
  [`${root}/${ORDER}`, 'Net Sales (Adjusted)', signInFirst],
  [`${root}/${ORDER}/review`, 'There is nothing for you to review here.', signInFirst],
  [`${root}/${ORDER}/refunds`, 'Refund History'],
  [`${root}/${ORDER}/cancellations`, 'Cancellation History'],
];

const addresses: Record<string, Row[]> = {
  'main page and own profile': [
    ['/discovery', 'Featured Stores'],
    ['/shop', { tab: 'Shop' }],
    ['/user', 'FOLLOWERS'],
    ['/storefront', { tab: 'Home' }],
    ['/storefront/orders', { tab: 'Orders' }],
    ['/storefront/inventory', { tab: 'Inventory' }],
    ['/storefront/clips', { tab: 'Clips' }],
    ['/storefront/rovantas', { tab: 'Rovanta' }],
    ['/me', 'FOLLOWERS'],
    ['/me/orders', /^(TOTAL REVENUE|Purchases)$/],
    ['/me/collection', /^(Inventory|Collections)$/],
    ['/mime', { tab: 'My Activity' }],
    ['/messages', /^Private Messages/, signInFirst],
  ],
  'lists, search and profiles': [
    ['/featured-events', 'Collectors Night'],
    ['/featured-stores', 'Top Shows'],
    ['/discovery/category/row-home', 'Copper Kettle'],
    ['/discovery/events/makers-market', 'Live Events Calendar'],
    ['/search', 'FEATURED STORES'],
    ['/search/shows', 'SHOWS'],
    ['/search/products', { tab: 'Products' }],
    ['/profile/ada', '@ada_lindgren'],
    ['/@marcus_bell', 'Size 11. Always size 11.'],
    ['/@mia_tanaka/shows', { tab: 'Shows' }],
    ['/mossandclay/clips', { tab: 'Clips' }],
    ['/mossandclay/about', 'Store Categories'],
    ['/login', 'Get Started'],
  ],
  'shared links and legal pages': [
    ['/review/june-moon-vase', 'Moon Vase'],
    ['/kesclip_v1/mossandclay/glaze-in-the-sun', 'Harbor Blue in the morning sun'],
    ['/userBadge/{badge}?userId=ada', /^Earned on/],
    ['/shopifyClips/shopify_mossandclay/in-a-shopify-shop', clip],
    ['/zqClips/zq_mossandclay/in-a-partner-shop', clip],
    ['/products/mossandclay/moon-vase', 'Buy Now'],
    ['/upcoming_show_skin-talk', { label: 'Share' }],
    ['/shareplay', 'Start SharePlay'],
    ['/terms-of-service', 'Terms of Service'],
    ['/privacy-policy', 'Privacy Policy'],
    ['/delete-my-account', /^Thanks for using/],
  ],
  'seller tools and settings': [
    ['/rovanta/setup', 'Welcome To Rovanta', signInFirst],
    ['/rovanta/start', 'Save & Activate', signInCard],
    ['/rovanta/create', 'Save & Activate', signInFirst],
    ['/rovanta/edit', 'Save & Activate', signInFirst],
    ['/schedule', 'Video Preview'],
    ['/kesclip/create', 'Select from computer'],
    ['/goLive', 'Show details'],
    ['/settings', 'Address Book'],
    ['/settings/abTest', 'AB Test'],
    ['/settings/followers', 'Followers'],
    ['/settings/followings', /^Followings?$/],
    ['/debugPanel', 'Debug Panel'],
    ['/become-a-seller', { tab: 'Feed' }, /Cash In/],
  ],
  'order pages': [
    ...orderPages('/orders'),
    ...orderPages('/settings/orders'),
    [`/orders/..%2Forders%2F${ORDER}`, 'This order could not be found.', signInFirst],
  ],
};

/** Waits until no page is taller than the window: the document doesn't scroll, so the rest would be out of reach. */
const staysInWindow = (page: Page) =>
  page.waitForFunction(() => {
    const boxes = [...(document.getElementById('root')?.children ?? [])];
    for (const box of boxes) {
      // Unlike getBoundingClientRect, `offsetHeight` ignores transforms: pages slide in, or are scaled beneath others.
      if (box instanceof HTMLElement && box.offsetHeight > window.innerHeight) return false;
      if (getComputedStyle(box).overflowY === 'visible') boxes.push(...box.children);
    }
    return true;
  });

const find = (page: Page, sign: Sign) => {
  if (typeof sign === 'string' || sign instanceof RegExp) return page.getByText(sign, { exact: true });
  return 'tab' in sign
    ? page.getByRole('tab', { name: sign.tab, selected: true })
    : page.getByRole('button', { name: sign.label });
};

for (const [pages, rows] of Object.entries(addresses))
  for (const size of ['phone', 'wide'] as const)
    walk(
      `${pages}: each URL opens the right page in a ${size} window, signed in and signed out`,
      async ({ person, market }) => {
        const badge = market.documents.list('profiles/ada/badges')[0]?.id ?? '';
        const [mia, visitor] = await Promise.all([person('Mia', size), person('Visitor', size)]);
        // On a phone, the browser's own bars leave only this height to the page.
        if (size === 'phone')
          for (const { page } of [mia, visitor]) await page.setViewportSize({ width: 390, height: 560 });
        await mia.open('/debugPanel');
        await mia.signIn('+12025550116');
        for (const [address, sign, forVisitors = sign] of rows)
          await Promise.all(
            (
              [
                [mia, sign],
                [visitor, forVisitors],
              ] as const
            ).map(async ([{ page, open }, expected]) => {
              await open(address.replace('{badge}', badge));
              await find(page, expected).filter({ visible: true }).first().waitFor();
              assert.equal(await page.locator('img:not([alt])').count(), 0, address);
              await staysInWindow(page);
              await staysWithinReach(page);
            }),
          );
      },
    );
