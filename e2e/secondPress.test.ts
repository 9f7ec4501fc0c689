import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import { pressTile } from './places';
import { enterShow, openGiveawayForm } from './showRoom';
import { pressLaterAt, pressTwice, walk } from './walk';

const SHOW = 'liveStreams/kiln-opening';

walk('pressing a button twice does not also press the one that replaces it', async ({ person, market }) => {
  const { page, open, signIn } = await person('Ada');
  await open('/live_show_kiln-opening');
  const toUserId = await signIn('+12025550101');
  const { documents } = market;
  const [mug] = documents.list(`${SHOW}/listings`).filter(({ data }) => data.name === 'Midnight Mug');
  assert.ok(mug);
  const send = () =>
    documents.add(`${SHOW}/sendItems`, {
      ...{ type: SendItemType.normal, toUserId, status: SendItemStatus.PROCESSING },
      ...{ fromUserId: 'mossandclay', fromUser: {}, listing: mug.data, listingId: mug.id },
      ...{ price: 0, quantity: 1 },
    });
  send();
  send();
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const question = page.getByText('Kindly Decline');

  await pressTwice(button('Accept'), button('Accept and purchase for $0.00'));
  await pressTwice(button('Accept and purchase for $0.00'), button('Done'));
  await page.getByText(/^Your Order#/).waitFor();
  await pressTwice(button('Done'), question);
  await page.waitForTimeout(1000);
  await question.waitFor();
  assert.equal(await page.getByText(/^Accept and purchase/).count(), 0);
});

const chooseMug = (page: Page) =>
  pressTile(page.locator('[tabindex="0"]', { hasText: /\$[\d.]+.*Speckled Breakfast Mug$/ }).last());

walk('a host who presses "Confirm" twice sends only one item', async ({ person, market }) => {
  const [host, ada] = await Promise.all([person('Ines'), person('Ada')]);
  await Promise.all([enterShow(host, '+12025550111'), enterShow(ada, '+12025550101')]);
  const { page } = host;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const countItems = () => market.documents.list(`${SHOW}/sendItems`).length;
  const before = countItems();
  await button('Show actions').click();
  await button('Send Item').click();
  await chooseMug(page);
  await page.getByText('ada_lindgren').last().click();
  await button('Next').click();
  await page.getByText('Harbor Blue', { exact: true }).last().click();
  await button('Next').click();
  const confirmAgain = await pressLaterAt(button('Confirm'));
  await button('Confirm').click();
  // Press again just before the next page slides in.
  await page.waitForTimeout(400);
  await confirmAgain();
  await page.waitForTimeout(1000);
  assert.equal(countItems(), before + 1);
});

walk('a host who presses "Continue" twice does not create a giveaway', async ({ person, market }) => {
  const host = await person('Ines');
  await enterShow(host, '+12025550111');
  const { page } = host;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const countGiveaways = () => market.documents.list(`${SHOW}/giveawayItems`).length;
  const before = countGiveaways();
  await openGiveawayForm(host);
  await button('Add Listing').click();
  await chooseMug(page);
  await page
    .getByText(/^Harbor Blue(?! in)/)
    .last()
    .click();
  await pressTwice(button('Continue'), button('Save'));
  await page.waitForTimeout(1000);
  assert.equal(countGiveaways(), before);
});
