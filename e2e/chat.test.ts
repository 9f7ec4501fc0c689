import assert from 'node:assert/strict';
import type { Page, WebSocketRoute } from 'playwright-core';
import { type Person, walk } from './walk';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const choose = (page: Page, name: string) => page.getByRole('menuitem', { name, exact: true }).click();
const holdWithMouse = async (page: Page, text: string) => {
  await page.getByText(text).hover();
  await page.mouse.down();
  await page.getByRole('menu').waitFor();
  await page.mouse.up();
};
/** Closes the open menu with the browser's Back button, which must not leave the page. */
const closeWithBack = async (page: Page) => {
  await page.getByRole('menu').waitFor();
  await page.goBack();
  await page.getByRole('menu').waitFor({ state: 'detached' });
};
const holdWithFinger = async (page: Page, text: string) => {
  const { x = 0, y = 0 } = (await page.getByText(text).boundingBox()) ?? {};
  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', {
    type: 'touchStart',
    touchPoints: [{ x: x + 5, y: y + 5 }],
  });
  await page.getByRole('menu').waitFor();
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};
const write = async (page: Page, text: string) => {
  await page.getByPlaceholder('Say Hi').fill(text);
  await page.keyboard.press('Enter');
};

/** Lets a test break the page's connection to the chat gateway. New connections then hang until `recover` is called. */
const gatewayOf = async (page: Page) => {
  const lines: WebSocketRoute[] = [];
  let isUp = Promise.resolve();
  let recover = () => {};
  await page.routeWebSocket(/socket\.io/, async (line) => {
    await isUp;
    lines.push(line);
    line.connectToServer();
  });
  const fail = async () => {
    isUp = new Promise((resolve) => {
      recover = resolve;
    });
    await Promise.all(lines.map((line) => line.close()));
  };
  return { fail, recover: () => recover() };
};

/** Opens the path, signs in, and waits until the page has authenticated itself at the chat gateway. */
const comeTo = async ({ page, open, signIn }: Person, path: string, phoneNumber: string) => {
  const isHeard = new Promise<void>((resolve) =>
    page.on('websocket', (socket) =>
      socket.on('framesent', ({ payload }) => String(payload).includes('auth.jwt') && resolve()),
    ),
  );
  await open(path);
  await signIn(phoneNumber);
  await isHeard;
};

walk(
  'a buyer and a seller chat, and a message that failed first arrives once after a retry',
  async ({ person, allowConsoleErrors }) => {
    const [olu, shop] = await Promise.all([person('Olu'), person('Low Hum', 'wide')]);
    const [buyer, seller] = [olu.page, shop.page];
    const firstCount = buyer.waitForResponse(/chat\/sessions/);
    await Promise.all([
      comeTo(olu, '/me', '+12025550105'),
      comeTo(shop, '/messages', '+12025550118'),
      firstCount,
    ]);

    await button(seller, /olu_adeyemi/).click();
    await seller.getByText('SHOWS WATCHED').waitFor();
    // Two presses of Tab lead from the header to the message field, which keeps the focus after each message.
    await button(seller, 'More').focus();
    for (const key of ['Tab', 'Tab']) await seller.keyboard.press(key);
    for (const line of ['The ear pads are in.', 'Both sizes.']) {
      await seller.keyboard.type(line);
      await seller.keyboard.press('Enter');
    }
    await buyer.getByText('Messages (2)').click();
    await buyer.getByRole('img', { name: 'Unread' }).waitFor();
    await button(buyer, /Low Hum/).click();

    await holdWithFinger(buyer, 'The ear pads are in.');
    await closeWithBack(buyer);
    await holdWithFinger(buyer, 'The ear pads are in.');
    await choose(buyer, 'Reply');
    await button(buyer, 'More').click();
    const sheet = buyer.getByText('Block this User');
    // Going back works only once the sheet has stopped moving, for which the trial click waits.
    await sheet.click({ trial: true });
    await buyer.goBack();
    await sheet.waitFor({ state: 'detached' });
    // A narrow window shows only the list of conversations. The seller's draft must be there again when the window is
    // wide again.
    const draft = seller.getByPlaceholder('Say Hi');
    await draft.fill('In black or');
    await seller.setViewportSize({ width: 600, height: 900 });
    await draft.waitFor({ state: 'hidden' });
    allowConsoleErrors(/503|Not now/);
    await buyer.route(
      '**/chat/message',
      (route) =>
        route.fulfill({ status: 503, json: { error: { status: 'UNAVAILABLE', message: 'Not now' } } }),
      { times: 1 },
    );
    await write(buyer, 'Send me a pair!');
    await button(buyer, 'Resend').click();
    await seller.getByRole('img', { name: 'Unread' }).waitFor();
    await seller.setViewportSize({ width: 1440, height: 900 });
    await seller.getByText('Send me a pair!').waitFor();
    assert.equal(await draft.inputValue(), 'In black or');
    await buyer.getByLabel('Sending').waitFor({ state: 'detached' });
    for (const page of [buyer, seller]) {
      assert.equal(await page.getByText('Send me a pair!').count(), 1);
      assert.equal(await page.getByText('The ear pads are in.').count(), 2);
    }

    await holdWithMouse(seller, 'Send me a pair!');
    await choose(seller, 'Report');
    await Promise.all([seller.waitForEvent('dialog'), button(seller, 'Spam').click()]);
    assert.deepEqual(shop.dialogs, ['Thank you for your report, we will process it shortly']);
  },
);

walk('orders and products can be shared in a chat as cards that open their pages', async ({ person }) => {
  const [ada, shop] = await Promise.all([person('Ada'), person('Glow Room', 'wide')]);
  const [buyer, seller] = [ada.page, shop.page];
  await Promise.all([comeTo(ada, '/messages', '+12025550101'), comeTo(shop, '/messages', '+12025550129')]);
  await button(buyer, /Glow Room/).click();
  await button(seller, /ada_lindgren/).click();

  await button(buyer, 'Share something').click();
  await closeWithBack(buyer);
  await button(buyer, 'Share something').click();
  await choose(buyer, 'Share Order');
  await buyer.getByText('Orders from Glow Room').waitFor();
  for (const name of [/Reading Lamp/, /Fig Leaf Candle/]) await buyer.getByRole('checkbox', { name }).click();
  await button(buyer, 'Share 2 orders').click();
  // The conversation had one such card before, so the third one is the last to arrive.
  for (const page of [seller, buyer]) await page.getByText('By Ada Lindgren').nth(2).waitFor();
  await buyer.getByLabel('Sending').first().waitFor({ state: 'detached' });

  await buyer.getByText('TODAY').or(buyer.getByText('YESTERDAY')).last().scrollIntoViewIfNeeded();
  await button(buyer, 'Back to bottom').waitFor();
  await button(seller, 'Share something').click();
  await choose(seller, 'Share Storefront');
  await seller.getByRole('checkbox', { name: /Lavender Hour Candle/ }).click();
  await button(seller, 'Share 1 listing').click();
  await button(buyer, '1 new messages').click();
  await button(buyer, 'new messages').waitFor({ state: 'detached' });
  await buyer.getByText('Lavender Hour Candle').click();
  await buyer.waitForURL(/lavender-candle/);
  await buyer.getByText('Buy Now').waitFor();

  await seller.getByText('Reading Lamp, Moss').click();
  await seller.waitForURL(/orders\/order-/);
});

walk(
  'messages sent while the chat gateway is down appear exactly once in every window after it recovers',
  async ({ person, allowConsoleErrors }) => {
    allowConsoleErrors(/gateway|websocket/i);
    const [ada, lantern, fern] = await Promise.all([
      person('Ada', 'wide'),
      person('The Paper Lantern', 'wide'),
      person('Fern Street', 'wide'),
    ]);
    const [buyer, seller, third] = [ada.page, lantern.page, fern.page];
    const [hers, his] = await Promise.all([gatewayOf(buyer), gatewayOf(seller)]);
    // The seller opens the conversation before the gateway has ever responded to his window.
    await his.fail();
    await Promise.all([
      comeTo(ada, '/messages', '+12025550101'),
      lantern.open('/messages').then(() => lantern.signIn('+12025550125')),
      comeTo(fern, '/messages', '+12025550122'),
    ]);
    await button(buyer, /The Paper Lantern/).click();
    for (const page of [seller, third]) await button(page, /ada_lindgren/).click();
    for (const page of [buyer, seller]) await page.getByText('Start with page 41.').waitFor();

    await hers.fail();
    await write(buyer, 'Page 41 made me cry.');
    await write(seller, 'Page 60 is worse.');
    await write(third, 'How are the pearls?');
    await third.getByLabel('Sending').waitFor({ state: 'detached' });
    assert.equal(await buyer.getByText('Page 60 is worse.').count(), 0);
    hers.recover();
    his.recover();

    for (const page of [buyer, seller]) {
      for (const text of ['Page 41 made me cry.', 'Page 60 is worse.']) await page.getByText(text).waitFor();
      await page.getByLabel('Sending').waitFor({ state: 'detached' });
    }
    await button(buyer, /Fern Street/)
      .getByRole('img', { name: 'Unread' })
      .waitFor();
  },
);

walk(
  'an unsent message outlasts a reload, even if the browser’s storage failed at first',
  async ({ person, allowConsoleErrors }) => {
    allowConsoleErrors(/503/);
    const { page, open, signIn } = await person('Ada', 'wide');
    await page.route('**/chat/message', (route) => route.fulfill({ status: 503 }));
    await open('/messages');
    await page.evaluate(() => {
      const storage = IDBFactory.prototype;
      const { open: openStorage } = storage;
      storage.open = () => {
        storage.open = openStorage;
        throw new Error('The storage failed.');
      };
    });
    await signIn('+12025550101');
    await button(page, /Glow Room/).click();
    await write(page, 'Are they vegan?');
    await button(page, 'Resend').waitFor();
    // Messages are saved once nothing has changed for two seconds.
    await page.waitForTimeout(4000);
    await page.reload();
    await button(page, /Glow Room/).click();
    await button(page, 'Resend').waitFor();
  },
);

walk('a half-typed message stays if the user decides against leaving the chat', async ({ person }) => {
  const ada = await person('Ada', 'wide');
  const { page } = ada;
  await comeTo(ada, '/messages', '+12025550101');
  await button(page, /The Paper Lantern/).click();
  const field = page.getByPlaceholder('Say Hi');
  await field.fill('Is page 41');
  await page.evaluate('window.confirm = (question) => { window.question = question; return false; }');
  const waysOut = [
    () => button(page, /Glow Room/).click(),
    () => button(page, 'Back').click(),
    () => page.evaluate('history.back()'),
  ];
  for (const leave of waysOut) {
    await page.evaluate('window.question = undefined');
    await leave();
    await page.waitForFunction('window.question?.startsWith("Discard your changes?")');
    assert.equal(await field.inputValue(), 'Is page 41');
  }
});
