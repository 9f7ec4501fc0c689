import { type PropsWithChildren, useLayoutEffect, useState } from 'react';
import { cancelAnimation, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { BehaviorSubject } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { clockTiming } from '@/components/countdown/clockTiming';
import { type AuctionTimerSettings, elapsedShare } from '@/domain/auction/auctionTimer';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { captureException } from '@/services/errors/captureException';
import { useStableRef } from '@/services/observables/useStableRef';
import { AuctionContext, generateAuctionContextProps } from './AuctionContext';
import { currentAuction$ } from './auctionQueries';
import { type CountdownFace, createCountdown } from './createCountdown';

/** `rest` changes in this many steps. Finer ones would move a bar by less than a point, and still cost a frame. */
const REST_STEPS = 500;

/** Provides the auction of a live show, and its updates. The countdown runs on the UI thread, without re-rendering. */
export const AuctionContextProvider = ({ children }: PropsWithChildren) => {
  const show = useCurrentShow();
  const liveStreamId = show.type === 'liveShow' ? show.liveStream.id : undefined;
  const seconds = useSharedValue(Number.POSITIVE_INFINITY);
  const phases = useSharedValue<AuctionTimerSettings | null>(null);
  // Rounded down: `rest` is 1 only when the time is up.
  const rest = useDerivedValue(
    () => Math.floor(elapsedShare(seconds.value, phases.value) * REST_STEPS) / REST_STEPS,
  );
  const context = useStableRef(() =>
    generateAuctionContextProps(
      new BehaviorSubject<AuctionTimerSettings | undefined>(undefined),
      seconds,
      rest,
    ),
  );

  useLayoutEffect(() => {
    if (!liveStreamId) return;
    const { activeAuctionId$, auction$, currentBid$, expired$, timerSettings$ } = context;
    let runs = 0;
    const face: CountdownFace = {
      set: (value) => {
        runs += 1;
        cancelAnimation(seconds);
        seconds.value = value;
      },
      run: (from, whenDone) => {
        runs += 1;
        const run = runs;
        const finish = () => {
          if (run === runs) whenDone();
        };
        seconds.value = from;
        seconds.value = withTiming(0, clockTiming({ duration: from * 1000 }), (finished) => {
          if (finished) scheduleOnRN(finish);
        });
      },
    };
    const countdown = createCountdown(timerSettings$, expired$, face);
    const phasesFollow = timerSettings$.subscribe((settings) => {
      phases.value = settings ?? null;
    });
    const following = currentAuction$(liveStreamId).subscribe({
      next: ({ auction, currentBid, timerSettings }) => {
        if (auction?.id !== activeAuctionId$.value) {
          countdown.reset();
          activeAuctionId$.next(auction?.id);
          currentBid$.next(undefined);
        }
        if (auction !== auction$.value) auction$.next(auction);
        if (currentBid?.id !== currentBid$.value?.id) currentBid$.next(currentBid);
        countdown.follow(timerSettings, currentBid, auction?.status === LiveStreamAuctionStatus.Closed);
      },
      error: captureException,
    });
    return () => {
      following.unsubscribe();
      countdown.reset();
      phasesFollow.unsubscribe();
    };
  }, [context, liveStreamId, seconds, phases]);

  // Render the children only after the effect above: if the auction has loaded already, their first frame includes the
  // bid button.
  const [isFollowing, setFollowing] = useState(false);
  useLayoutEffect(() => setFollowing(true), []);
  return <AuctionContext value={context}>{isFollowing && children}</AuctionContext>;
};
