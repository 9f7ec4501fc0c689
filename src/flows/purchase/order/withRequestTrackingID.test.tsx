import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { APIErrorWrapper } from '@/api/errors';
import type { CreateOrderDtoV2 } from '@/api/models/orders';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { type UntrackedOrder, withRequestTrackingID } from './withRequestTrackingID';

const hub = createHub();
const { documents } = hub;
jest.useFakeTimers();

/** Returns a generator of random numbers from 0 to 1, always the same ones for the same story. */
const chances = (story: number) => {
  let state = story * 104_729 + 13;
  const next = () => {
    state = (state * 1_103_515_245 + 12_345) & 0x7fffffff;
    return state / 0x7fffffff;
  };
  // The first numbers are much alike in neighbouring stories, so skip them.
  for (let i = 0; i < 5; i++) next();
  return next;
};
const wait = (seconds: number) => sleep(seconds * 1000);

/**
 * Simulates a buyer who presses four times for the same product on a bad connection: requests and responses are late or
 * lost. Returns a log, and whether an order was paid although the buyer hadn't seen the result of an earlier one.
 */
const tell = (story: number) => {
  const chance = chances(story);
  const order = { sellerId: 'ines', listingId: `mug${story}`, quantity: 1 } as UntrackedOrder;
  /** For each order that was placed, whether the buyer has seen its result. */
  const isRead = new Map<string, boolean>();
  const log: string[] = [];
  const told = { isPaidTwice: false, isOver: false, log };

  const send = async (press: number, { requestTrackingID: id }: CreateOrderDtoV2) => {
    const fate = chance();
    const wayBack = chance() < 0.4 ? chance() * 20 : chance();
    await wait(chance() * 3);
    if (fate < 0.2 && !isRead.has(id)) {
      await wait(wayBack);
      throw new APIErrorWrapper('FAILED_PRECONDITION', `${press} is declined`);
    }
    if (fate >= 0.2 && fate < 0.3) throw new TypeError(`${press} never arrives`);
    if (!isRead.has(id)) {
      told.isPaidTwice ||= [...isRead.values()].includes(false);
      isRead.set(id, false);
      documents.set(`orders/${id}`, { buyerId: 'ann', requestTrackingID: id, status: 'created' });
      log.push(`${press} is paid`);
    }
    await wait(wayBack);
    if (fate < 0.5) throw new TypeError(`the answer to ${press} is lost`);
  };
  const buy = async (press: number, page: { isOpen: boolean }) => {
    try {
      const { isFromEarlierTry, onSeen } = await withRequestTrackingID(order, (dto) => send(press, dto));
      log.push(
        `${press} ${isFromEarlierTry ? 'was paid before' : 'succeeds'}${page.isOpen ? '' : ', unseen'}`,
      );
      if (!page.isOpen) return;
      for (const id of isRead.keys()) isRead.set(id, true);
      await onSeen();
    } catch (failure) {
      log.push((failure as Error).message);
    }
  };
  const pressFourTimes = async () => {
    const purchases: Promise<void>[] = [];
    for (const press of [1, 2, 3, 4]) {
      const page = { isOpen: true };
      const purchase = buy(press, page);
      purchases.push(purchase);
      if (chance() < 0.5) {
        await wait(chance() * 6);
        page.isOpen = false;
      } else await purchase;
      await wait(chance() * 8);
    }
    await Promise.all(purchases);
    told.isOver = true;
  };
  void pressFourTimes();
  return told;
};

test('on a bad connection, a buyer never pays again before seeing the result of an earlier order', async () => {
  provideCloud(await openSignedIn(hub, 'ann'));
  const bad: string[] = [];
  for (let story = 1; story <= 200; story++) {
    await AsyncStorage.clear();
    const told = tell(story);
    for (let i = 0; i < 2000 && !told.isOver; i++) await jest.advanceTimersByTimeAsync(250);
    if (told.isPaidTwice || !told.isOver) bad.push(`story ${story}: ${told.log.join('; ')}`);
  }
  expect(bad).toEqual([]);
});
