import { useEffect } from 'react';
import Animated, { Keyframe } from 'react-native-reanimated';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { shouldDisplayAuction } from '@/domain/auction/shouldDisplayAuction';
import { type AuctionContextProps, useAuctionContext } from '@/flows/showcase/auction/context/AuctionContext';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { Entrance } from '@/flows/showcase/comments/Entrance';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { CurrentAuctionBanner } from './CurrentAuctionBanner';
import { useOpenAuction } from './useOpenAuction';

const goUp = new Keyframe({
  0: { opacity: 1, transform: [{ translateY: 0 }] },
  100: { opacity: 0, transform: [{ translateY: -30 }] },
}).duration(500);

const Banner = ({ context }: { context: AuctionContextProps }) => {
  const { primary } = useCurrentShowAsLiveStreamDangerously();
  const { auction, currentBid, expired } = useAuctionMoment();
  const [timerSettings] = useBehaviorSubject(context.timerSettings$);
  const isHost = useIsHost();
  const { open, manage } = useOpenAuction();
  const isShown = shouldDisplayAuction(auction, currentBid, expired, isHost);

  const mustBeEnded = isHost && expired;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the end of the time opens the page once
  useEffect(() => {
    if (mustBeEnded && isShown) manage();
  }, [mustBeEnded]);

  if (!auction || !isShown) return null;
  return (
    <Animated.View key={`${auction.id} ${auction.status}`} exiting={goUp} pointerEvents="box-none">
      <Entrance from={{ y: -30 }} duration={500}>
        <CurrentAuctionBanner
          auction={auction}
          currentBid={currentBid}
          host={primary.profile}
          timerSettings={timerSettings}
          countdownTimeInSeconds={context.countdownTimeInSeconds}
          onPress={open}
        />
      </Entrance>
    </Animated.View>
  );
};

/** Over the talk of a live show, while there is an auction to speak of. */
export const WiredCurrentAuctionBanner = () => {
  const context = useAuctionContext();
  return context && <Banner context={context} />;
};
