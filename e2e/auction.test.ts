import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { Timestamp } from '@/wire/values';
import { pressTile, restingPlace } from './places';
import { until } from './until';
import { type Person, waitForFocus, walk } from './walk';
import { comesIntoView } from './withinReach';

const enterShow = async ({ open, signIn }: Person, show: string, phoneNumber: string) => {
  await open('/discovery');
  await signIn(phoneNumber);
  await open(`/live_show_${show}`);
};
const press = ({ page }: Person, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last().click();
const sees = ({ page }: Person, text: string) => page.getByText(text, { exact: true }).first().waitFor();

/**
 * Remembers the place of the button `from`, and clicks there as soon as the button `to` has replaced it, like the
 * second half of a double press. The returned function waits for that click.
 */
const pressWhatComes = async (page: Page, from: string, to: string) => {
  const box = await restingPlace(page.getByRole('button', { name: from, exact: true }));
  const place = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  // The page itself clicks. On a busy machine Playwright would click too late, when the new button already accepts it.
  const pressed = page.waitForFunction(
    ({ x, y, name }) => {
      const isThere = [...document.querySelectorAll('[role=button]')].some((candidate) => {
        const { left, right, top, bottom } = candidate.getBoundingClientRect();
        return candidate.textContent === name && left < x && x < right && top < y && y < bottom;
      });
      const target = isThere ? document.elementFromPoint(x, y) : null;
      // Right after its text has changed, the bid button ignores a click without `mousedown`. A click alone therefore
      // wouldn't test the `SecondPressGuard` over the button.
      for (const [type, buttons] of [
        ['mousedown', 1],
        ['mouseup', 0],
        ['click', 0],
      ] as const)
        target?.dispatchEvent(new MouseEvent(type, { bubbles: true, buttons }));
      return isThere;
    },
    { ...place, name: to },
    { timeout: 60_000 },
  );
  return () => pressed;
};

/**
 * Returns a function that resolves to the highest number of such elements that the page has had at one time since this
 * call.
 */
const countAtOnce = async (page: Page, selector: string) => {
  await page.evaluate((selected) => {
    const notes = document.body.dataset;
    notes.most = '0';
    new MutationObserver(() => {
      notes.most = String(Math.max(Number(notes.most), document.querySelectorAll(selected).length));
    }).observe(document.body, { childList: true, subtree: true });
  }, selector);
  return () => page.evaluate(() => Number(document.body.dataset.most));
};

walk('two viewers bid against each other in an auction', async ({ person }) => {
  const [host, marcus, ada] = await Promise.all([person('Ines'), person('Marcus'), person('Ada')]);
  await Promise.all([
    enterShow(host, 'kiln-opening', '+12025550111'),
    enterShow(marcus, 'kiln-opening', '+12025550102'),
    enterShow(ada, 'kiln-opening', '+12025550101'),
  ]);

  await press(host, 'Add Products');
  await press(host, 'Options of Speckled Breakfast Mug');
  await host.page.getByText('View', { exact: true }).click();
  // The pattern excludes "Harbor Blue in the morning sun", a clip in the feed beneath.
  await host.page
    .getByText(/^Harbor Blue(?! in)/)
    .last()
    .click();
  await press(host, 'Auction');
  const timer = host.page.getByRole('switch', { name: 'Add Timer' });
  await timer.click();
  await comesIntoView(host.page.getByLabel('Starting Time'));
  await timer.click();
  await press(host, /^\$28\.00/);
  const start = host.page.getByLabel('Starting Bid');
  await start.selectText();
  await start.pressSequentially('2,000');
  await start.press('Backspace');
  await start.press('Backspace');
  await press(host, 'Confirm');

  await press(marcus, 'Bid $21.00');
  await sees(marcus, 'Yes, send my bid');
  await marcus.page.goBack();
  await marcus.page.getByText('Yes, send my bid').waitFor({ state: 'detached' });
  await press(marcus, 'Bid $21.00');
  await press(marcus, 'Yes, send my bid');
  await sees(marcus, 'Bid Sent');
  await press(ada, 'Bid $22.00');
  await press(ada, 'Yes, send my bid');
  await sees(ada, 'Bid Sent');

  await sees(marcus, 'Bid $23.00');
  await press(marcus, 'Other prices');
  await marcus.page.getByRole('menu').waitFor();
  await marcus.page.goBack();
  await marcus.page.getByRole('menu').waitFor({ state: 'detached' });
  await press(marcus, 'Other prices');
  await marcus.page.getByRole('menuitem', { name: /^Enter/ }).click();
  await press(marcus, '2');
  await press(marcus, '2');
  await sees(marcus, 'Bid must be higher than $22.00');
  await press(marcus, 'Delete');
  await press(marcus, 'Delete');
  await press(marcus, '3');
  await press(marcus, '0');
  // Marcus goes on with a real keyboard, instead of the keypad on the screen.
  const price = marcus.page.getByLabel('Your price');
  await price.press('Home');
  await price.pressSequentially('12');
  await price.press('End');
  await price.pressSequentially('.00');
  await press(marcus, 'Bid this price');
  await sees(ada, 'Bid $1,250.00');
});

walk('the winner of an auction buys the item, and the host starts the next auction', async ({ person }) => {
  const [host, marcus, ada] = await Promise.all([person('Host'), person('Marcus', 'wide'), person('Ada')]);
  await Promise.all([
    enterShow(host, 'plant-clinic', '+12025550122'),
    enterShow(marcus, 'plant-clinic', '+12025550102'),
    enterShow(ada, 'plant-clinic', '+12025550101'),
  ]);
  const startAuction = async (listing: string) => {
    await press(host, 'Show actions');
    await press(host, 'Auctions');
    await press(host, 'Start a new auction');
    // Match the price too: comments may contain the listing's name alone.
    await pressTile(host.page.locator('[tabindex="0"]', { hasText: new RegExp(`\\$[\\d.]+${listing}$`) }));
    await press(host, 'Confirm');
    await Promise.all(
      [host, marcus, ada].map(({ page }) =>
        page.getByRole('button', { name: `Auction: ${listing}` }).waitFor(),
      ),
    );
  };

  const comment = marcus.page.getByPlaceholder('Say something...');
  await comment.fill('Is it the variegated');
  await ada.page.getByPlaceholder('Say something...').fill('It would love my kitchen');
  // On a phone the comment field and the bid button share a row. While Ada writes, the button stays small, and must
  // ignore a press that was meant for "Send".
  const pressedSendAsItStood = await pressWhatComes(ada.page, 'Send', 'Bid');
  await Promise.all([startAuction('Little Monstera'), pressedSendAsItStood()]);
  await press(ada, 'Send');
  await sees(marcus, 'It would love my kitchen');
  // Beside the video, the whole bid button appears immediately. It must not take the focus from the comment field.
  await marcus.page.getByRole('button', { name: 'Bid $25.00' }).waitFor();
  await waitForFocus(comment);
  await marcus.page.getByRole('button', { name: 'Other prices' }).press('Enter');
  await marcus.page.getByRole('menuitem', { name: 'Bid $27.00' }).waitFor();
  await marcus.page.keyboard.press('Escape');
  await marcus.page.getByRole('menu').waitFor({ state: 'detached' });
  await waitForFocus(marcus.page.getByRole('button', { name: 'Other prices' }));
  await press(marcus, 'Other prices');
  await marcus.page.getByRole('menuitem', { name: 'Bid $27.00' }).waitFor();
  await marcus.page.goBack();
  await marcus.page.getByRole('menu').waitFor({ state: 'detached' });
  await marcus.page.getByRole('button', { name: 'Bid $25.00' }).waitFor();

  const pressedAgain = await pressWhatComes(ada.page, 'Bid', 'Bid $25.00');
  await press(ada, 'Bid');
  await pressedAgain();
  await ada.page.waitForTimeout(300);
  assert.equal(await ada.page.getByRole('menu').count(), 0);
  await press(ada, 'Bid $25.00');
  await press(ada, 'Yes, send my bid');
  await sees(ada, 'Bid Sent');
  await marcus.page.locator('[aria-live=polite]', { hasText: 'Top bid $25.00 by ' }).waitFor();
  await press(marcus, 'Raise by $2.00');
  // The price has changed since Marcus last used the mouse there. Once the new price is visible, a press by keyboard
  // must count nevertheless.
  const raised = marcus.page.getByRole('button', { name: 'Bid $29.00' });
  await restingPlace(raised);
  await raised.press('Enter');
  await press(marcus, 'Yes, send my bid');
  await sees(marcus, 'Bid Sent');

  const countBanners = await countAtOnce(ada.page, '[aria-label^="Auction: "]');
  await press(host, 'Auction: Little Monstera');
  await press(host, 'Finish Auction');
  await ada.page.getByText(/ wins$/).waitFor();
  await ada.page.getByRole('button', { name: 'Auction: Little Monstera' }).getByText('Winner bid').waitFor();
  assert.equal(await countBanners(), 1, 'the old banner stays visible beside the new one');
  // The bid button has moved up and faded out by now. It must not take presses that are meant for what is beneath it.
  await ada.page.waitForTimeout(1000);
  await press(ada, 'See All');
  await ada.page.getByText('String of Pearls').last().waitFor();
  await ada.page.goBack();
  await press(host, 'Next');
  await press(host, 'Confirm');
  await sees(marcus, 'Kindly Decline');
  // An offer that is closed within its first second would open again by itself.
  await marcus.page.waitForTimeout(1000);
  await press(marcus, 'Back');
  await marcus.page.getByText('Kindly Decline').waitFor({ state: 'detached' });
  await press(marcus, 'Auction: Little Monstera');
  await sees(marcus, 'Kindly Decline');
  // The page of the auction, on which there is nothing to pay, must not cover the offer.
  await press(marcus, 'Auction: Little Monstera');
  await press(marcus, 'Accept');
  await press(marcus, /^Accept and purchase for \$\d/);
  await marcus.page.getByText(/^Flat rate shipping unlocked!/).waitFor();
  await press(marcus, 'Done');
  await marcus.page.getByText(/^Flat rate shipping unlocked!/).waitFor({ state: 'detached' });
  await marcus.page.getByText('Kindly Decline').waitFor({ state: 'detached' });
  await ada.page.getByRole('button', { name: 'Auction: Little Monstera' }).waitFor({ state: 'detached' });
  await press(host, 'Done');

  // In a narrower window the field and the bid button share a row too. The field keeps the focus after each comment.
  await marcus.page.setViewportSize({ width: 1200, height: 800 });
  await comment.fill('Which one is next?');
  await comment.press('Enter');
  await startAuction('String of Pearls');
  await marcus.page.getByRole('button', { name: /^Bid \$/ }).waitFor();
  await marcus.page.keyboard.type('That one');
  await until(
    'the typed text to appear in the comment field',
    async () => (await comment.inputValue()) === 'That one' || undefined,
  );
  await marcus.page.getByRole('button', { name: 'Bid', exact: true }).waitFor();
});

/** Returns a function that resolves to the highest place of such an element since this call, in px from the top. */
const highestPlace = async (page: Page, selector: string) => {
  await page.evaluate((selected) => {
    const notes = document.body.dataset;
    notes.highest = '9999';
    setInterval(() => {
      for (const element of document.querySelectorAll(selected))
        notes.highest = String(Math.min(Number(notes.highest), element.getBoundingClientRect().top));
    }, 10);
  }, selector);
  return () => page.evaluate(() => Number(document.body.dataset.highest));
};

walk(
  'the banner of a canceled auction leaves from its place, after a bid had found it higher up',
  async (world) => {
    const { documents } = world.market;
    const show = 'liveStreams/kiln-opening';
    const listing = documents.list(`${show}/listings`)[0]?.data;
    const auction = { listing, status: 'ONGOING', sendItemStatus: 'NONE', startingPrice: 10 };
    documents.set(`${show}/auctions/mug`, { ...auction, createdAt: Timestamp.now() });
    const ada = await world.person('Ada');
    await enterShow(ada, 'kiln-opening', '+12025550101');
    const banner = ada.page.getByRole('button', { name: /^Auction: / });
    const { y } = await restingPlace(banner);

    // The list of prices pushes the banner up.
    await press(ada, 'Other prices');
    await sees(ada, 'Bid $15.00');
    const bid = { bidPrice: 12, isValid: true, isUserBlocked: false, user: { firstName: 'Wren' } };
    documents.add(`${show}/auctions/mug/bids`, { ...bid, createdAt: Timestamp.now() });
    await banner.getByText('$12.00').waitFor();
    await ada.page.keyboard.press('Escape');
    await until('the banner to be back', async () => (await restingPlace(banner)).y === y || undefined);

    const highest = await highestPlace(ada.page, '[aria-label^="Auction: "]');
    documents.update(`${show}/auctions/mug`, { status: 'CANCELED' });
    await banner.waitFor({ state: 'detached' });
    // The banner rises by 30 px while it fades out.
    assert.ok((await highest()) > y - 40, `from ${y} px, the banner jumped up to ${await highest()} px`);
  },
);
