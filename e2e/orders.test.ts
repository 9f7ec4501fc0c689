import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { restingPlace, waitUntilAt } from './places';
import { drag, openTab, pressTwice, sendPushes, walk } from './walk';

const [ADA, MIA] = ['+12025550101', '+12025550116'];
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

sendPushes();

walk('a seller ships an order and completes a pickup, and the buyer sees the updates', async ({ person }) => {
  const [ada, mia] = await Promise.all([person('Ada'), person('Mia', 'wide')]);
  await Promise.all([ada.open('/me'), mia.open('/storefront')]);
  await Promise.all([ada.signIn(ADA), mia.signIn(MIA)]);
  await openTab(mia.page, 'Orders');
  await button(ada.page, 'Settings').click();
  await button(ada.page, 'Purchases').click();

  // After a look at an order far down, the list must have kept its scroll position.
  const old = button(ada.page, /\[1006\]/);
  for (let drags = 0; drags < 3; drags++) await drag(ada.page, 300);
  const place = await restingPlace(old);
  assert.ok(place.y > 0 && place.y < 800);
  await old.click();
  await ada.page.getByText('Item Subtotal').waitFor();
  await ada.page.getByLabel(/back/i).last().click();
  await ada.page.getByText('Item Subtotal').waitFor({ state: 'detached' });
  await waitUntilAt(old, place);

  await button(mia.page, /\$33\.50/).click();
  await button(mia.page, 'Add Tracking').click();
  await mia.page.getByLabel('Tracking #').fill('1Z9');
  await mia.page.getByLabel('Tracking URL').fill('UPS');
  await button(mia.page, 'Save').click();
  await button(mia.page, 'Update Tracking').waitFor();
  await button(ada.page, /\$33\.50/).click();
  await ada.page.getByText('Pepper the Cat').waitFor();
  await ada.page.reload();
  const told = ada.page.waitForEvent('dialog', (dialog) => dialog.message().startsWith('Visit'));
  await button(ada.page, 'Track').click();
  await told;
  assert.deepEqual(ada.dialogs, ['Tracking info copied to your clipboard', 'Visit UPS to track your order']);

  await ada.page.getByLabel(/back/i).last().click();
  await button(ada.page, /PICKUP/)
    .first()
    .click();
  await ada.page.getByText('Ring the bell twice.').waitFor();
  await button(mia.page, /PICKUP/)
    .first()
    .click();
  await pressTwice(button(mia.page, 'Mark as Packed'), button(mia.page, 'Complete'));
  await ada.page.getByText('READY FOR PICKUP').waitFor();
  await button(ada.page, 'Got it!').click();
  await button(mia.page, 'Complete').click();
  await ada.page.getByText('[Completed]').waitFor();
  await button(mia.page, /^Completed +\[PICKUP\].*\$34\.64/).waitFor();

  await button(mia.page, /2 items/).click();
  const label = await mia.page.getByRole('link', { name: 'Shipping Label' }).getAttribute('href');
  assert.match(await (await fetch(label ?? '')).text(), /^%PDF.*19 Harbor Road/s);
  await button(mia.page, /3 items/).click();
  await button(mia.page, 'Refund History').click();
  await button(mia.page, /^\d\d\/.*-\$32\.00$/).click();
  await mia.page.getByText('One ear was sewn on backwards.').waitFor();
});
