import { type ReactNode, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AfterPaint } from '@/components/layout/AfterPaint';
import { clipped } from '@/components/layout/clipped';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { AriaHiddenWhenCovered } from '@/components/modals/AriaHiddenWhenCovered';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { BlackOverlay } from '@/components/playback/BlackOverlay';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { ShowCaseActions } from '@/flows/showcase/actionSheet/ShowCaseActions';
import { AnimationMonitor } from '@/flows/showcase/animations/AnimationMonitor';
import { ShowCaseAnimationsComponent } from '@/flows/showcase/animations/ShowCaseAnimationsComponent';
import { WiredNativePurchaseAnimationView } from '@/flows/showcase/animations/WiredNativePurchaseAnimationView';
import { SpokenBid } from '@/flows/showcase/auction/banner/SpokenBid';
import { WiredLightingBolts } from '@/flows/showcase/bolts/WiredLightingBolts';
import { CommentSection } from '@/flows/showcase/comments/CommentSection';
import { useFloatingControlsLayout } from '@/flows/showcase/context/useFloatingControlsLayout';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';
import { FloatingControls } from '@/flows/showcase/controls/FloatingControls';
import { ResumeButton } from '@/flows/showcase/controls/ResumeButton';
import { TopRightActionButtons } from '@/flows/showcase/controls/TopRightActionButtons';
import KeyboardDismisser from '@/flows/showcase/followUpsell/KeyboardDismisser';
import { WiredAnswerTwoWayStreaming } from '@/flows/showcase/incomingCall/WiredAnswerTwoWayStreaming';
import { ReplayControls } from '@/flows/showcase/video/ReplayControls';
import { useReplayListingsHeartbeat } from '@/flows/showcase/video/useReplayListingsHeartbeat';
import { WiredCanvas } from '@/flows/showcase/video/WiredCanvas';
import { isWeb } from '@/services/environment';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { BindShowToDocumentTitle } from './BindShowToDocumentTitle';
import { ShowCaseSingleShowGestureDetector } from './ShowCaseSingleShowGestureDetector';

interface FullRoomProps {
  /** True if the user has opened a past show, and needn't be told that it is over. */
  viewingPastShow?: boolean;
  shouldBeMuted?: boolean;
  onEnterFullScreen?: (show: CurrentShow) => void;
}
export interface ShowCaseContentImplProps extends FullRoomProps {
  videoOnly?: boolean;
  commentsOnly?: boolean;
}

const CommentsAlone = () => {
  const { edgePadding, logo } = useFloatingControlsLayout();
  const { top, right, bottom, left } = edgePadding;
  return (
    <View
      style={[
        styles.comments,
        { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left },
      ]}
    >
      <CommentSection height="fullWidth" logo={logo} />
    </View>
  );
};

const BeneathSheet = ({ children }: { children: ReactNode }) => {
  const isMobile = useIsMobileLayout();
  const [hasSheet] = useBehaviorSubject(useShowCaseContext().isPresentingActions);
  return (
    <AriaHiddenWhenCovered isCovered={isMobile && hasSheet} style={StyleSheet.absoluteFill}>
      {children}
    </AriaHiddenWhenCovered>
  );
};

/** The layers from back to front. Each one that loads code or data has a `Suspense` of its own. */
const FullRoom = ({ viewingPastShow, shouldBeMuted, onEnterFullScreen }: FullRoomProps) => {
  const { canvasRef, animationsRef, foregroundAnimationsRef } = useShowCaseContext();
  const isVisible = !useIsShowCaseNotVisible();
  const { type } = useCurrentShow();
  const isReplay = type === 'replay';
  // On wide layouts the buttons are in front of the side panel, because a countdown's name may reach over it. In a
  // replay they must stay behind the player's controls.
  const isBesideSheet = !useIsMobileLayout() && !isReplay;
  const buttons = (
    <AfterPaint>
      <Suspense>
        <TopRightActionButtons onEnterFullScreen={onEnterFullScreen} />
      </Suspense>
    </AfterPaint>
  );
  return (
    <View pointerEvents="box-none" style={[styles.room, clipped]}>
      <BeneathSheet>
        <ShowCaseSingleShowGestureDetector style={StyleSheet.absoluteFill}>
          <WiredCanvas ref={canvasRef} shouldBeMuted={shouldBeMuted} />
          {!(isReplay && isWeb) && <BlackOverlay />}
          <KeyboardDismisser />
          {isVisible && (
            <Suspense>
              <BindShowToDocumentTitle />
            </Suspense>
          )}
          <Suspense>
            <FloatingControls />
            {isVisible && <ResumeButton />}
          </Suspense>
          {!isBesideSheet && buttons}
          {isVisible && isReplay && <ReplayControls />}
        </ShowCaseSingleShowGestureDetector>
      </BeneathSheet>
      {isVisible && <ShowCaseAnimationsComponent ref={animationsRef} />}
      {isVisible && type === 'liveShow' && (
        <AfterPaint>
          <Suspense>
            <AnimationMonitor />
            <WiredLightingBolts />
            <WiredNativePurchaseAnimationView />
            <WiredAnswerTwoWayStreaming />
          </Suspense>
        </AfterPaint>
      )}
      <ShowCaseActions isHidden={!isVisible} viewingPastShow={viewingPastShow} />
      {isBesideSheet && buttons}
      <ShowCaseAnimationsComponent ref={foregroundAnimationsRef} />
    </View>
  );
};

export const ShowCaseContentImpl = ({ videoOnly, commentsOnly, ...room }: ShowCaseContentImplProps) => {
  useStatusBarStyle('light');
  const { canvasRef } = useShowCaseContext();
  useReplayListingsHeartbeat();
  if (videoOnly) return <WiredCanvas ref={canvasRef} />;
  return (
    <>
      {commentsOnly ? <CommentsAlone /> : <FullRoom {...room} />}
      <SpokenBid />
    </>
  );
};

const styles = StyleSheet.create({
  room: { flex: 1, backgroundColor: 'white' },
  comments: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'black' },
});
