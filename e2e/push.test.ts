import assert from 'node:assert/strict';
import { setTimeout } from 'node:timers/promises';
import { sendPush } from '@backend/pushes/sendPush';
import { sendPushes, walk } from './walk';

sendPushes();

walk('a seller is notified of a new follower, who finds missed notifications in the tray', async (world) => {
  const [seller, marcus] = await Promise.all([world.person('Mia'), world.person('Marcus')]);
  await Promise.all([seller.open('/discovery'), marcus.open('/discovery')]);
  const [mia, uid] = await Promise.all([seller.signIn('+12025550116'), marcus.signIn('+12025550102')]);
  await marcus.open(`/profile/${mia}`);
  await marcus.page.getByRole('button', { name: 'Follow', exact: true }).last().click();

  const card = seller.page.getByRole('alert').filter({ hasText: 'New follower' });
  await card.getByText('View').click();
  await seller.page.waitForURL(/marcus_bell/);

  // Two notifications that arrive together are shown one after the other.
  const inKiln = { showType: 'liveStream', showId: 'kiln-opening', userId: uid };
  const words = { title: 'Moss & Clay is live', body: 'Kiln opening' };
  sendPush(world.market, mia, {
    ...words,
    data: { type: 'badgeEarned', badgeImage: `${world.address}/media/people/ada.webp` },
  });
  sendPush(world.market, mia, { ...words, data: { type: 'WaveFollowersToWatchShow', ...inKiln } });
  await seller.page.getByRole('alert').getByLabel('Close').click();
  await seller.page.getByRole('button', { name: 'Go to show' }).waitFor();

  await marcus.open('/tray');
  // The server notices only a moment later that Marcus has left the app.
  while ([...world.market.pushes.windows].some((window) => window.uid === uid)) await setTimeout(20);
  sendPush(world.market, uid, { ...words, data: { type: 'streamStarted', liveStreamId: 'kiln-opening' } });
  await marcus.page.reload();
  await marcus.page.getByText('Moss & Clay is live').click();
  await marcus.page.waitForURL(/live_show_kiln-opening/);
  await marcus.open('/tray');
  assert.equal(await marcus.page.getByText('Moss & Clay is live').count(), 0);
});

walk('a notification about a giveaway opens it in its show, even after a swipe to another', async (world) => {
  const ada = await world.person('Ada');
  const { page } = ada;
  await ada.open('/discovery');
  const uid = await ada.signIn('+12025550101');
  await page.getByRole('link', { name: 'Kiln opening' }).click();
  const kilnsHost = page.getByRole('button', { name: /Moss & Clay/ }).first();
  await page.getByPlaceholder('Say something...').waitFor();
  await kilnsHost.waitFor();
  await page.keyboard.press('ArrowDown');
  await kilnsHost.waitFor({ state: 'hidden' });

  const giveaway = {
    showType: 'liveStream',
    showId: 'kiln-opening',
    giveawayItemId: 'first-out-of-the-kiln',
  };
  sendPush(world.market, uid, {
    title: 'A giveaway has ended',
    body: 'See who has won',
    data: { type: 'giveawayStatusChanged', status: 'finished', ...giveaway },
  });
  await page.getByText('See who has won').click();
  await page.getByRole('heading', { name: 'First out of the kiln' }).waitFor();
});

walk('two simultaneous pickup updates are shown one after the other', async ({ person, market }) => {
  const { page, open, signIn } = await person('Ada');
  await open('/discovery');
  const uid = await signIn('+12025550101');
  await page.getByText('Featured Stores').first().waitFor();
  const { documents } = market;
  const orders = documents.list('orders', { where: [['buyerId', '==', uid]] }).slice(0, 2);
  for (const { id } of orders) {
    documents.update(`orders/${id}`, { shippingMethod: 'pickup', pickupStatus: 'packed' });
    sendPush(market, uid, { title: 'Packed', body: '', data: { type: 'orderStatusChange', orderId: id } });
  }
  const news = page.getByRole('heading', { name: 'Order Status Update', includeHidden: true });
  for (const place of [1, 0]) {
    await news.nth(place).waitFor();
    await page.getByText('Got it!').last().click();
    await news.nth(place).waitFor({ state: 'detached' });
  }
});
