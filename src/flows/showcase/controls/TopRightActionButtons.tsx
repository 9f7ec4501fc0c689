import { memo, Suspense } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { WiredReportButton } from '@/appComponents/reports/WiredReportButton';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { Center } from '@/components/layout/Center';
import { ShrinkToFit } from '@/components/layout/ShrinkToFit';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { ShowCaseCommonActionButtons } from '@/flows/showcase/actionBar/ShowCaseCommonActionButtons';
import { kActionButtonSize } from '@/flows/showcase/auction/ActionButton';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { useIsInEmbeddedMode } from '@/flows/showcase/context/useIsInEmbeddedMode';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';
import { useTimerData } from '@/flows/showcase/timers/useTimerData';
import { MuteButton } from '@/flows/showcase/video/MuteButton';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { CountDownButton } from './CountDownButton';
import { EditButton } from './EditButton';
import { ExitFullScreenButton } from './ExitFullScreenButton';
import { FullScreenButton } from './FullScreenButton';
import { TopRightAvatar } from './TopRightAvatar';
import { usePlayingShowTakeShotCallback } from './usePlayingShowTakeShotCallback';
import { useRightEdge } from './useRightEdge';
import { WiredPromoCodeRecommendButton } from './WiredPromoCodeRecommendButton';
import { WiredShareButton } from './WiredShareButton';
import { WiredUpcomingShowActionButton } from './WiredUpcomingShowActionButton';

const reportedTypes: Partial<Record<CurrentShow['type'], string>> = {
  liveShow: 'LiveStream',
  upcomingShow: 'UpcomingShow',
};

const ReportShowButton = () => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const announceUserInteracted = useAnnounceUserInteracted();
  const { identifier: documentId, seller } = showInfo(show);
  const type = reportedTypes[show.type];
  if (!type) return null;
  return (
    <WiredReportButton
      targetUserId={seller?.id}
      from={{ documentType: type, documentId }}
      content={{ contentType: type, documentId }}
      iconFill="rgba(255, 255, 255, 0.75)"
      iconSize={rpx(25)}
      onPress={announceUserInteracted}
      style={[
        styles.report,
        { width: rpx(50), height: rpx(50), borderRadius: rpx(25), backgroundColor: 'rgba(0, 0, 0, 0.3)' },
      ]}
    />
  );
};

const RunningTimer = () => {
  const timer = useTimerData();
  return timer && <CountDownButton key={timer.id} timer={timer} />;
};

interface TopRightActionButtonsProps {
  /** Replaces the default way to open a previewed show. */
  onEnterFullScreen?: (show: CurrentShow) => void;
}

/** The column of buttons at the room's right edge. If it is too tall, the upper buttons shrink. */
export const TopRightActionButtons = memo(({ onEnterFullScreen }: TopRightActionButtonsProps) => {
  const { rpx } = useResponsiveContext();
  const isNested = useIsCurrentShowNested();
  const isEmbedded = useIsInEmbeddedMode();
  const [muted, setMuted] = useBehaviorSubject(useShowCaseContext().muted$);
  const { type } = useCurrentShow();
  const isVisible = !useIsShowCaseNotVisible();
  const hasPromoCodes = isVisible && type !== 'event';
  // On phone layouts these buttons are in the bar at the bottom.
  const hasActionButtons = !useIsMobileLayout() && isVisible && type !== 'replay';
  const place = useRightEdge().buttons;
  return (
    // The keyboard pushes the bar below up to these buttons, so they must move up as well.
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={kActionButtonSize + rpx(5)}
      pointerEvents="box-none"
      style={[styles.edge, place]}
    >
      <ShrinkToFit style={styles.upper}>
        <View pointerEvents="box-none" style={[styles.column, { gap: rpx(5) }]}>
          <Center style={{ minWidth: rpx(50), height: rpx(50) }}>
            <TopRightAvatar />
          </Center>
          {!isEmbedded &&
            (isNested ? <FullScreenButton onPress={onEnterFullScreen} /> : <ExitFullScreenButton />)}
          <WiredShareButton playingShowTakeShot={usePlayingShowTakeShotCallback()} />
          <EditButton />
          <WiredUpcomingShowActionButton />
          <MuteButton muted={muted} onToggle={() => setMuted((was) => !was)} />
          <Suspense>
            <RunningTimer />
          </Suspense>
          {hasPromoCodes && <WiredPromoCodeRecommendButton />}
          <ReportShowButton />
        </View>
      </ShrinkToFit>
      {hasActionButtons && <ShowCaseCommonActionButtons orientation="vertical" />}
    </KeyboardAvoidingView>
  );
});

const styles = StyleSheet.create({
  edge: { position: 'absolute', alignItems: 'flex-end' },
  upper: { flex: 1 },
  column: { alignItems: 'flex-end' },
  report: { justifyContent: 'center' },
});
