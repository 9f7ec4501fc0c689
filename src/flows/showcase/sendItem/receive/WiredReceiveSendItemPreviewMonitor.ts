import { memo, useEffect } from 'react';
import {
  combineLatest,
  distinctUntilChanged,
  filter,
  first,
  map,
  NEVER,
  type Observable,
  startWith,
  switchMap,
  tap,
} from 'rxjs';
import { useCurrentShowRef } from '@/appComponents/currentShow/useCurrentShowRef';
import { isPaying, openScreens$ } from '@/appComponents/showSheet/afterPaying';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { SendItemType } from '@/domain/enums/giveaways';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { type AuctionContextProps, useAuctionContext } from '@/flows/showcase/auction/context/AuctionContext';
import { captureException } from '@/services/errors/captureException';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isSendItemAvailableShowRef } from '@/services/sendItems/SendItemServiceHelper';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/**
 * In ms. An item whose page was closed sooner wasn't seen, for example by a user who quickly pressed Back twice. It is
 * shown once more.
 */
const TIME_TO_SEE = 1000;

/** Emits when no auction is running, as soon as `isIdle$` emits true. */
const afterAuction$ = (auction$: AuctionContextProps['auction$'], isIdle$: Observable<boolean>) =>
  auction$.pipe(
    map((auction) => auction?.status === LiveStreamAuctionStatus.Ongoing),
    distinctUntilChanged(),
    switchMap((isRunning) => (isRunning ? NEVER : isIdle$.pipe(first(Boolean)))),
  );

/** Screens that may be covered by the offer of a won item. The viewer may be typing on the others. */
const COVERABLE: SheetScreens = ['_auctionBiding', '_confirmReceivedSendItem'];

/** Screens on which the viewer accepts or declines a sent item. */
const OFFERS: SheetScreens = ['_confirmReceivedSendItem', '_giveaway_confirmReceived'];

/** Whether the error of a failed payment for a sent item is in front. */
const isPaymentFailed = (screens: SheetScreens) =>
  screens.includes('_receiveSendItem') && screens.at(-1) === '_purchaseFailed';

/**
 * Asks a viewer about each item that the host has sent, one after the other, and once per visit. After a failed
 * payment, the button below the error closes the whole sheet; the item is then shown again. A won item is also shown
 * again when its winner presses the auction's banner, and after the next auction, which has taken the banner's place. A
 * prize is shown again when its winner opens a giveaway's page, as the notification about the prize does.
 */
export const WiredReceiveSendItemPreviewMonitor = memo(() => {
  const showRef = useCurrentShowRef();
  const userId = useCurrentUserId();
  const { actions, sheetScreens$, offerWonItem, commentText$ } = useShowCaseContext();
  const auction$ = useAuctionContext()?.auction$;
  const { sendItemServiceHelper } = useServiceFactory();
  useEffect(() => {
    if (!userId || !auction$ || !isSendItemAvailableShowRef(showRef)) return;
    const asked = new Map<string, { at: number; isRepeated: boolean }>();
    let waiting: SendItem[] = [];
    let latestId = '';
    let hasFailed = false;
    let isAtGiveaway = false;
    const isToAsk = ({ id }: { id: string }) => {
      const latest = asked.get(id);
      return !latest || (!latest.isRepeated && Date.now() - latest.at < TIME_TO_SEE);
    };
    const isOpen = ({ id }: SendItem) =>
      id === latestId && sheetScreens$.value.includes('_confirmReceivedSendItem');
    const ask = (sendItem: SendItem, opensByItself = true) => {
      latestId = sendItem.id;
      asked.set(latestId, { at: Date.now(), isRepeated: asked.has(latestId) });
      const options = { opensByItself };
      if (sendItem.type === SendItemType.giveaway)
        actions.current?.present('_giveaway_confirmReceived', { giveawaySendItem: sendItem }, options);
      else actions.current?.present('_confirmReceivedSendItem', { sendItem }, options);
    };
    const forgetWonItems = () => {
      for (const item of waiting) if (item.auctionId && !isOpen(item)) asked.delete(item.id);
    };
    const forgetPrizes = () => {
      for (const { id, type } of waiting) if (type === SendItemType.giveaway) asked.delete(id);
    };
    /** Whether the viewer neither writes a comment nor uses a page of the sheet that they have opened. */
    const isIdle$ = combineLatest([commentText$, openScreens$(sheetScreens$)]).pipe(
      map(([text, screens]) => {
        const opened = screens.slice(actions.current?.hasOpenedItself ? 1 : 0);
        return !text && opened.every((screen) => COVERABLE.includes(screen));
      }),
    );
    const items = combineLatest([
      sendItemServiceHelper.getReceivingItems(showRef, userId),
      openScreens$(sheetScreens$),
      afterAuction$(auction$, isIdle$).pipe(tap(forgetWonItems), startWith('')),
    ])
      .pipe(
        tap(([received, screens]) => {
          waiting = received;
          if (hasFailed && !isPaying(screens)) asked.delete(latestId);
          hasFailed = isPaymentFailed(screens);
        }),
        filter(([, screens]) => !isPaying(screens)),
        tap(([, screens]) => {
          const wasAtGiveaway = isAtGiveaway;
          isAtGiveaway = screens.includes('_giveaway_detailAudience');
          if (isAtGiveaway && !wasAtGiveaway) forgetPrizes();
        }),
        map(() => waiting.find(isToAsk)),
        filter((item) => item !== undefined),
      )
      .subscribe({ next: (item) => ask(item), error: captureException });
    offerWonItem.current = (auctionId) => {
      // Not by the listing: a host can auction one product several times.
      const wonItem = waiting.find((item) => item.auctionId === auctionId);
      if (wonItem && !isOpen(wonItem)) {
        // Accepting or declining the won item also closes the offer beneath it, which must then open again.
        if (sheetScreens$.value.some((screen) => OFFERS.includes(screen))) asked.delete(latestId);
        ask(wonItem, false);
      }
      return wonItem !== undefined;
    };
    return () => {
      items.unsubscribe();
      offerWonItem.current = null;
    };
  }, [showRef, userId, actions, sheetScreens$, offerWonItem, commentText$, auction$, sendItemServiceHelper]);
  return null;
});
