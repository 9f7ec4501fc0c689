import { type Ref, type RefObject, Suspense, useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { ShowCanvasHandle } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { ReplayPlayer } from '@/components/playback/ReplayPlayer';
import { PlaybackId } from '@/domain/anyVideo/PlaybackId';
import { assertNever } from '@/domain/basics/assertNever';
import { defaultStoreReelVideo } from '@/domain/show/defaultStoreReel';
import { showInfo } from '@/domain/show/showInfo';
import { useIsShowCaseNotVisible } from '@/flows/showcase/context/useIsShowCaseNotVisible';
import { ShowBackground, ShowPoster } from '@/flows/showcase/room/ShowBackground';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { LiveStreamVideo } from './LiveStreamVideo';
import { VideoCanvas } from './VideoCanvas';
import { ViewDurationTracking } from './ViewDurationTracking';

interface CanvasProps {
  shouldBeMuted?: boolean;
}

const CanvasVideo = ({
  shouldBeMuted = false,
  liveView,
}: CanvasProps & { liveView: RefObject<View | null> }) => {
  const show = useCurrentShow();
  const player = { id: PlaybackId.show(show), shouldPlay: useIsAppActive(), shouldBeMuted };
  const preview = (url: string | undefined) => url && <VideoCanvas {...player} url={url} />;
  switch (show.type) {
    case 'liveShow':
      return (
        showInfo(show).isActive && (
          <LiveStreamVideo liveStream={show.liveStream} viewRef={liveView} shouldBeMuted={shouldBeMuted} />
        )
      );
    case 'replay': {
      const { masterPlaylist } = show.liveStream;
      return (
        masterPlaylist && <ReplayPlayer {...player} masterPlayList={masterPlaylist} style={styles.whole} />
      );
    }
    case 'upcomingShow':
      return (
        <>
          {preview(show.upcomingShow.previewVideoURL)}
          <ViewDurationTracking viewerRef={`upcomingShowViewers/${show.upcomingShow.id}`} />
        </>
      );
    case 'event':
      return preview(show.event.previewVideoURL);
    case 'promotion':
      return preview(show.promotion.video);
    case 'seller':
      return preview(show.store.evergreenVideo?.videoURL ?? defaultStoreReelVideo);
    default:
      return assertNever(show);
  }
};

/** The show's picture and, while the show is in view, its video on top. */
export const WiredCanvas = ({ ref, shouldBeMuted }: CanvasProps & { ref?: Ref<ShowCanvasHandle> }) => {
  const liveView = useRef<View>(null);
  useImperativeHandle(ref, () => ({
    get takePictureAsync() {
      if (Platform.OS === 'web' || !liveView.current) return undefined;
      return async () => {
        const { captureRef } = await import('react-native-view-shot');
        return captureRef(liveView, { result: 'data-uri', handleGLSurfaceViewOnAndroid: true });
      };
    },
  }));
  const isVisible = !useIsShowCaseNotVisible();
  return (
    <ShowBackground>
      <ShowPoster />
      {isVisible && (
        <View style={StyleSheet.absoluteFill}>
          <Suspense>
            <CanvasVideo shouldBeMuted={shouldBeMuted} liveView={liveView} />
          </Suspense>
        </View>
      )}
    </ShowBackground>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
