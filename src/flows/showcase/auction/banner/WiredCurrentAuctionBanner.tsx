import { type PropsWithChildren, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { type LayoutRectangle, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle, Keyframe } from 'react-native-reanimated';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { shouldDisplayAuction } from '@/domain/auction/shouldDisplayAuction';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { type AuctionContextProps, useAuctionContext } from '@/flows/showcase/auction/context/AuctionContext';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { Entrance } from '@/flows/showcase/comments/Entrance';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { CurrentAuctionBanner } from './CurrentAuctionBanner';
import { useOpenAuction } from './useOpenAuction';
import { useReportPlace } from './useReportPlace';

export interface WiredCurrentAuctionBannerProps {
  style?: AnimatedStyle<ViewStyle>;
  /** Called with the panel's position in the window, not counting the shift by `style`. */
  onLayout?: (place: LayoutRectangle) => void;
}

const goUp = new Keyframe({
  0: { opacity: 1, transform: [{ translateY: 0 }] },
  100: { opacity: 0, transform: [{ translateY: -30 }] },
}).duration(500);

/**
 * Animates its content out. In browsers, Reanimated starts where it last rendered the content, which the price entry or
 * the keyboard may have moved since. So this renders the last content once more, and then removes it.
 */
const Leaving = ({ children }: PropsWithChildren) => {
  const last = useRef(children);
  const [, update] = useState({});
  useLayoutEffect(() => {
    const isLeaving = last.current && !children;
    last.current = children;
    if (isLeaving) update({});
  });
  const content = children || last.current;
  return (
    content && (
      <Animated.View exiting={goUp} pointerEvents="box-none">
        {content}
      </Animated.View>
    )
  );
};

const Banner = ({ context, onLayout }: { context: AuctionContextProps; onLayout: ViewProps['onLayout'] }) => {
  const { primary } = useCurrentShowAsLiveStreamDangerously();
  const { auction, currentBid, expired } = useAuctionMoment();
  const [timerSettings] = useBehaviorSubject(context.timerSettings$);
  const isHost = useIsHost();
  const { open, manage } = useOpenAuction();
  const isShown = shouldDisplayAuction(auction, currentBid, expired, isHost);

  const mustBeEnded = isHost && expired;
  const openedFor = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the end of the time opens the page once
  useEffect(() => {
    if (!mustBeEnded || !isShown) return;
    // A bid that arrives here late extends the auction, so the time can run out twice. By then the host may have
    // finished it.
    const isDone = openedFor.current === auction?.id && auction?.status !== LiveStreamAuctionStatus.Ongoing;
    if (!isDone) manage({ opensByItself: true });
    openedFor.current = auction?.id;
  }, [mustBeEnded]);

  return (
    <Leaving>
      {auction && isShown && (
        <Entrance key={`${auction.id} ${auction.status}`} from={{ y: -30 }} duration={500}>
          <CurrentAuctionBanner
            auction={auction}
            currentBid={currentBid}
            host={primary.profile}
            timerSettings={timerSettings}
            countdownTimeInSeconds={context.countdownTimeInSeconds}
            onLayout={onLayout}
            onPress={open}
          />
        </Entrance>
      )}
    </Leaving>
  );
};

/** Shown above the comments of a live show while there is an auction to display. */
export const WiredCurrentAuctionBanner = ({ style, onLayout }: WiredCurrentAuctionBannerProps) => {
  const context = useAuctionContext();
  const { anchor, onPanelLayout } = useReportPlace(onLayout);
  return (
    <View ref={anchor} collapsable={false} pointerEvents="box-none">
      <Animated.View pointerEvents="box-none" style={style}>
        {context && <Banner context={context} onLayout={onPanelLayout} />}
      </Animated.View>
    </View>
  );
};
