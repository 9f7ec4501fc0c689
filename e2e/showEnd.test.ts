import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import { SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import { type Person, turnTab, walk } from './walk';

const SHOW = 'liveStreams/kiln-opening';
/** In ms. Longer than the six seconds after which the next show would open by itself. */
const LONGER = 8000;

const press = ({ page }: Person, name: string) =>
  page.getByRole('button', { name, exact: true }).last().click();
const reads = ({ page }: Person, text: string | RegExp) => page.getByText(text).last().waitFor();

walk(
  'viewers can finish their purchases and accept their prizes after the show has ended',
  async ({ person, market }) => {
    const [ada, marcus, wren] = await Promise.all([person('Ada'), person('Marcus'), person('Wren', 'wide')]);
    const enter = async ({ open, signIn }: Person, phoneNumber: string) => {
      await open('/live_show_kiln-opening');
      return signIn(phoneNumber);
    };
    const [adaId, marcusId] = await Promise.all([
      enter(ada, '+12025550101'),
      enter(marcus, '+12025550102'),
      enter(wren, '+12025550103'),
    ]);
    const { documents } = market;
    const [mug] = documents.list(`${SHOW}/listings`).filter(({ data }) => data.name === 'Midnight Mug');
    assert.ok(mug);
    const send = (toUserId: string, type: SendItemType) =>
      documents.add(`${SHOW}/sendItems`, {
        ...{ type, toUserId, status: SendItemStatus.PROCESSING, fromUserId: 'mossandclay', fromUser: {} },
        ...{ listing: mug.data, listingId: mug.id, price: 0, quantity: 1 },
      });
    send(adaId, SendItemType.giveaway);
    send(marcusId, SendItemType.normal);

    await wren.page.getByText('First Snow Mug').last().click();
    await press(wren, 'Buy Now');
    await reads(wren, '$27.73');
    await reads(marcus, 'Received Item');
    await press(marcus, 'Accept');
    await reads(marcus, 'Subtotal$0.00');
    await reads(ada, 'Kindly Decline');
    documents.update(SHOW, { 'primary.status.finished': true });
    await wait(LONGER);

    await press(ada, 'Accept');
    for (const winner of [ada, marcus]) await press(winner, 'Accept and purchase for $0.00');
    await press(wren, 'Confirm');
    await reads(ada, /^Your Order#/);
    send(adaId, SendItemType.normal);
    await press(ada, 'Done');
    await press(ada, 'Accept');
    await press(ada, 'Accept and purchase for $0.00');
    for (const buyer of [ada, marcus, wren]) {
      await reads(buyer, /^Your Order#/);
      await press(buyer, 'Done');
      await reads(buyer, 'Did you enjoy this show?');
      await reads(buyer, 'Go to next show in 00:0');
    }
  },
);

walk(
  'a link that leads to the next show does not take a checkout or a prize away',
  async ({ person, market }) => {
    const { documents } = market;
    const [ada, marcus] = await Promise.all([person('Ada'), person('Marcus')]);
    // This link leads to the seller's live show, and after its end to the seller's store.
    await ada.open('/fernstreet');
    await marcus.open('/upcoming_show_barnaby-and-friends');
    const adaId = await ada.signIn('+12025550101');
    await marcus.signIn('+12025550102');
    const [listing] = documents.list('liveStreams/plant-clinic/listings');
    documents.add('liveStreams/plant-clinic/sendItems', {
      ...{ type: SendItemType.normal, toUserId: adaId, status: SendItemStatus.PROCESSING, fromUser: {} },
      ...{ fromUserId: 'fernstreet', listing: listing?.data, listingId: listing?.id, price: 0, quantity: 1 },
    });
    await reads(ada, 'Kindly Decline');
    await press(marcus, 'See All');
    await marcus.page.getByText('Barnaby the Bear').last().click();
    await press(marcus, 'Buy Now');
    await reads(marcus, '$39.64');

    documents.update('liveStreams/plant-clinic', { 'primary.status.finished': true });
    documents.set('liveStreams/bears', {
      ...documents.get('liveStreams/new-drop'),
      title: 'The bears are here',
      primary: { userId: 'cuddlepost', profile: {}, status: { initialized: true, available: true } },
    });
    documents.update('upcomingShows/barnaby-and-friends', { liveStreamId: 'bears' });
    await wait(1000);

    await press(ada, 'Accept');
    await press(ada, 'Accept and purchase for $0.00');
    await press(marcus, 'Confirm');
    for (const buyer of [ada, marcus]) await reads(buyer, /^Your Order#/);
    await press(marcus, 'Done');
    await reads(marcus, 'The bears are here');
  },
);

walk(
  'a buyer can finish paying in a preview after the show has ended, even if the page has no other',
  async ({ person, market }) => {
    const { documents } = market;
    const [marcus, wren] = await Promise.all([person('Marcus', 'wide'), person('Wren', 'wide')]);
    const show = marcus.page.getByRole('button', { name: 'Little Orbit: Sparkle hour' });
    await marcus.open('/discovery');
    await marcus.signIn('+12025550102');
    await show.click();
    const event = 'makers-market';
    documents.update(SHOW, { 'primary.status.finished': true });
    for (const { id } of documents.list('upcomingShows', { where: [['eventId', '==', event]] }))
      documents.update(`upcomingShows/${id}`, { available: false });
    await wren.open(`/discovery/events/${event}`);
    await wren.signIn('+12025550103');
    for (const buyer of [marcus, wren]) {
      await press(buyer, 'See All');
      // The rows below have links to the same product.
      const outside = buyer.page.locator(':not([role=link] *)');
      await buyer.page.getByText('Sunrise Earrings').and(outside).first().click();
      await press(buyer, 'Buy Now');
      await reads(buyer, 'Total');
    }
    documents.update('liveStreams/sparkle-hour', { 'primary.status.finished': true });
    // The rows refresh when the buyer returns from another tab.
    for (const { page } of [marcus, wren]) {
      await turnTab(page, 'hidden');
      await turnTab(page, 'visible');
    }
    await show.waitFor({ state: 'detached' });
    await wren.page.getByRole('button', { name: 'Scroll to Sparkle hour' }).waitFor({ state: 'detached' });
    for (const buyer of [marcus, wren]) {
      await press(buyer, 'Confirm');
      await reads(buyer, /^Your Order#/);
    }
  },
);
