import { memo, Suspense, useMemo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BehaviorSubject } from 'rxjs';
import { VideoCover } from '@/appComponents/videoCards/VideoCover';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { BlackOverlay } from '@/components/playback/BlackOverlay';
import { ReplayPlayerContextProvider } from '@/components/playback/ReplayPlayerContext';
import { ReplaySlider } from '@/components/playback/ReplaySlider';
import type { VideoProps } from '@/components/playback/VideoProps';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { isShopifyVideoClip } from '@/domain/anyVideo/anyVideoRights';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { AnyVideoContentOverlay } from '@/flows/videos/overlay/AnyVideoContentOverlay';
import { useAnyVideoClipsContext } from '@/flows/videos/player/useAnyVideoClipsContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { AnyVideoBackground } from './AnyVideoBackground';
import { AnyVideoContext } from './AnyVideoContext';
import { GeneralVideoContent } from './GeneralVideoContent';
import { LiveReplayVideoContent } from './LiveReplayVideoContent';
import { LiveVideoContent } from './LiveVideoContent';
import { UpcomingShowVideoContent } from './UpcomingShowVideoContent';
import { useAnyVideoContext } from './useAnyVideoContext';
import type { VideoPlayerProps } from './VideoPlayerProps';

export interface AnyVideoContentProps {
  video: AnyVideo;
  /** Whether this is the current video and the player may play. */
  play: boolean;
  /** Whether this is the player's current video. */
  active: boolean;
  /** Whether the player's page has the focus. */
  focused: boolean;
  muted: boolean;
  resizeMode?: VideoProps['fit'];
  /** Fills the space around the video with its blurred picture. */
  blurredBg?: boolean;
}

const VideoPlayer = ({ video, ...player }: VideoPlayerProps) => {
  switch (video.type) {
    case AnyVideoType.LiveReplay:
      return <LiveReplayVideoContent {...player} video={video} />;
    case AnyVideoType.LiveStream:
      return <LiveVideoContent {...player} video={video} />;
    case AnyVideoType.UpcomingShow:
      return <UpcomingShowVideoContent {...player} video={video} />;
    default:
      return <GeneralVideoContent {...player} video={video} />;
  }
};

const Unplayable = () => (
  <View style={[StyleSheet.absoluteFill, styles.unplayable]}>
    <Typography.Text color="white">Sorry, the video content is not available right now.</Typography.Text>
  </View>
);

const Backdrop = ({ resizeMode, blurredBg }: Pick<AnyVideoContentProps, 'resizeMode' | 'blurredBg'>) => {
  const { video, loaded$, available$ } = useAnyVideoContext();
  const [isLoaded] = useBehaviorSubject(loaded$);
  const [isAvailable] = useBehaviorSubject(available$);
  const { thumbnailURL, videoCoverUrl } = video;
  if (blurredBg && thumbnailURL)
    return (
      <AnyVideoBackground
        uri={thumbnailURL}
        resizeMode={resizeMode}
        isPictureVisible={!isLoaded || !isAvailable}
      />
    );
  return (
    <VideoCover
      mode="image"
      uri={videoCoverUrl}
      coverUri={thumbnailURL}
      resizeMode={resizeMode}
      blur
      style={StyleSheet.absoluteFill}
    />
  );
};

/** One video, with its background and its overlay. */
export const AnyVideoContent = memo(
  ({ video, play, active, focused, muted, resizeMode, blurredBg }: AnyVideoContentProps) => {
    const { nested, editable, embedded, onUpdated, onDeleted } = useAnyVideoClipsContext();
    const { rpx } = useResponsiveContext();
    const insets = useSafeAreaInsets();
    const state = useStableRef(() => ({
      show$: new BehaviorSubject<CurrentShow | undefined>(undefined),
      loaded$: new BehaviorSubject(false),
      available$: new BehaviorSubject(true),
    }));
    const value = useMemo(() => ({ ...state, video }), [state, video]);
    const shouldPlay = play && focused;
    const isForeign = embedded && isShopifyVideoClip(video);
    return (
      <AnyVideoContext value={value}>
        <ReplayPlayerContextProvider>
          <Backdrop resizeMode={resizeMode} blurredBg={blurredBg} />
          <ErrorBoundary fallback={Unplayable}>
            <Suspense>
              <VideoPlayer
                video={video}
                shouldPlay={shouldPlay}
                muted={muted}
                resizeMode={resizeMode}
                onLoad={() => state.loaded$.next(true)}
              />
            </Suspense>
          </ErrorBoundary>
          <BlackOverlay />
          <ErrorBoundary>
            <AnyVideoContentOverlay
              video={video}
              editable={editable}
              embedded={embedded}
              nested={nested}
              visible={play}
              active={active}
              onUpdated={onUpdated}
              onDeleted={onDeleted}
              style={{
                paddingTop: isForeign ? rpx(15) : Math.max(insets.top, rpx(15)) + rpx(15),
                paddingBottom: (nested ? 0 : insets.bottom) + rpx(15),
                paddingHorizontal: rpx(15),
              }}
            />
          </ErrorBoundary>
          {Platform.OS === 'web' && video.type === AnyVideoType.LiveReplay && (
            <ReplaySlider style={styles.slider} />
          )}
        </ReplayPlayerContextProvider>
      </AnyVideoContext>
    );
  },
);

const styles = StyleSheet.create({
  unplayable: { alignItems: 'center', justifyContent: 'center' },
  slider: { position: 'absolute', left: 15, right: 15, bottom: 0, height: 30 },
});
