import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { act, render } from '@testing-library/react-native';
import { Suspense } from 'react';
import { View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import {
  type SheetScreens,
  ShowCaseNavigatorContext,
} from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { nest } from '@/components/layout/nest';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { AuctionContext, type AuctionContextProps } from '@/flows/showcase/auction/context/AuctionContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { WiredReceiveSendItemPreviewMonitor } from './WiredReceiveSendItemPreviewMonitor';

test('each sent item is offered once per visit, one after another, and never during a payment', async () => {
  const hub = createHub();
  const { documents } = hub;
  provideCloud(await openSignedIn(hub, 'ann'));
  const room = generateContextVariables();
  const auction$ = new BehaviorSubject<LiveStreamAuction | undefined>(undefined);
  const present = jest.fn().mockImplementation((screen) => room.sheetScreens$.next([screen]));
  const asked = () =>
    present.mock.calls.map(([, { sendItem, giveawaySendItem }]) => (sendItem ?? giveawaySendItem).id);
  room.actions.current = { navigator: null, present, finish: jest.fn(), bottomSheetRef: () => null };
  const at = (title: string) =>
    nest(
      <Suspense />,
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={CurrentShow.LiveShow.create({ id: 'kiln', title } as LiveStream)} />,
      <ShowCaseNavigatorContext value={room} />,
      <AuctionContext value={{ auction$ } as AuctionContextProps} />,
      <WiredReceiveSendItemPreviewMonitor />,
    );
  const { now } = Date;
  let readingTime = 0;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + readingTime);
  const after = (work: () => void) =>
    act(async () => {
      readingTime += 1000;
      work();
      await sleep(60);
    });
  const send = (id: string, type: string) =>
    documents.set(`liveStreams/kiln/sendItems/${id}`, {
      ...{ type, toUserId: 'ann', status: 'PROCESSING' },
      auctionId: `auction of ${id}`,
    });

  send('mug', 'normal');
  const { rerender } = render(<View />);
  for (const title of ['Kiln', 'Kiln, paused', 'Kiln, with a guest']) await after(() => rerender(at(title)));
  expect(asked()).toEqual(['mug']);

  await after(() => room.sheetScreens$.next(['_receiveSendItem']));
  await after(() => {
    documents.update('liveStreams/kiln/sendItems/mug', { status: 'CONFIRMED' });
    send('prize', 'giveaway');
  });
  expect(asked()).toEqual(['mug']);
  await after(() => room.sheetScreens$.next([]));
  expect(asked()).toEqual(['mug', 'prize']);

  // An item that is sent and withdrawn while the viewer is paying for something else isn't shown afterwards.
  await after(() => room.sheetScreens$.next(['_purchase']));
  await after(() => {
    documents.update('liveStreams/kiln/sendItems/prize', { status: 'CONFIRMED' });
    send('bowl', 'normal');
  });
  await after(() => documents.update('liveStreams/kiln/sendItems/bowl', { status: 'CANCELED' }));
  await after(() => room.sheetScreens$.next([]));
  expect(asked()).toEqual(['mug', 'prize']);

  // The next item is shown as soon as the one before is closed, answered or not.
  await after(() => {
    for (const id of ['cup', 'jug', 'pot', 'vase']) send(id, 'normal');
  });
  expect(asked()).toEqual(['mug', 'prize', 'cup']);
  await after(() => documents.update('liveStreams/kiln/sendItems/jug', { status: 'CANCELED' }));
  for (let closed = 0; closed < 3; closed++) await after(() => room.sheetScreens$.next([]));
  expect(asked()).toEqual(['mug', 'prize', 'cup', 'pot', 'vase']);

  // After a failed payment, the viewer first closes the sheet. After the next one, they go back to the item and pay.
  const failed: SheetScreens = ['_receiveSendItem', '_purchaseFailed'];
  for (const screens of [failed, [], failed, ['_receiveSendItem'], ['_purchaseSuccess'], []] as const)
    await after(() => room.sheetScreens$.next([...screens]));
  expect(asked()).toEqual(['mug', 'prize', 'cup', 'pot', 'vase', 'vase']);

  // The winner of an auction can open the offer again, even while a payment is open, but not twice at the same time.
  await after(() => room.sheetScreens$.next(['_tipJarPurchase', '_auctionBiding']));
  const isOffered: unknown[] = [];
  for (const id of ['jug', 'pot', 'pot'])
    await after(() => isOffered.push(room.offerWonItem.current?.(`auction of ${id}`)));
  expect(isOffered).toEqual([false, true, true]);
  await after(() => room.sheetScreens$.next([]));
  expect(asked().slice(6)).toEqual(['pot']);

  // Won items are offered again after the next auction, but not while the viewer is writing, paying or looking at them.
  const auction = (status: string) => after(() => auction$.next({ status } as LiveStreamAuction));
  room.commentText$.next('Congratula');
  await auction('ONGOING');
  await auction('CLOSED');
  expect(asked().slice(7)).toEqual([]);
  await after(() => room.sheetScreens$.next(['_listings']));
  await after(() => room.commentText$.next(''));
  expect(asked().slice(7)).toEqual([]);
  await after(() => room.sheetScreens$.next([]));
  expect(asked().slice(7)).toEqual(['cup']);
  // The answer to one offer also closes the one that it covers.
  await after(() => room.offerWonItem.current?.('auction of vase'));
  await after(() => room.sheetScreens$.next([]));
  expect(asked().slice(8)).toEqual(['vase', 'cup']);
  await auction('ONGOING');
  await auction('CLOSED');
  for (let closed = 0; closed < 4; closed++) await after(() => room.sheetScreens$.next([]));
  expect(asked().slice(10)).toEqual(['pot', 'vase']);

  await after(() => rerender(<View />));
  await after(() => rerender(at('Kiln')));
  expect(asked().slice(12)).toEqual(['cup']);
  for (let closed = 0; closed < 3; closed++) await after(() => room.sheetScreens$.next([]));
  await after(() => send('ticket', 'giveaway'));
  await after(() => room.offerWonItem.current?.('auction of vase'));
  await after(() => room.sheetScreens$.next([]));
  expect(asked().slice(13)).toEqual(['pot', 'vase', 'ticket', 'vase', 'ticket']);

  // The notification about a prize opens the giveaway's page, from which the winner can't accept.
  for (const screens of [[], ['_giveaway_detailAudience'], ['_giveaway_detailAudience'], []] as const)
    await after(() => room.sheetScreens$.next([...screens]));
  expect(asked().slice(18)).toEqual(['ticket']);
  clock.mockRestore();
});
