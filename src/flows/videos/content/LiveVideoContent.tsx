import { Suspense, useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { LiveVideoContentRendererImpl } from '@/appComponents/liveVideo/LiveVideoContentRendererImpl';
import { useCanvasLayoutStyle } from '@/components/playback/useCanvasLayoutStyle';
import { useTimer } from '@/components/playback/useTimer';
import type { AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useAnyVideoClipsContext } from '@/flows/videos/player/useAnyVideoClipsContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { AnyVideoErrorContent } from './AnyVideoErrorContent';
import { useAnyVideoContext } from './useAnyVideoContext';
import { useLiveStreamDocument } from './useLiveStreamDocument';
import { useUpdateAnyVideoCurrentShow } from './useUpdateAnyVideoCurrentShow';
import type { VideoPlayerProps } from './VideoPlayerProps';
import { WatchFullLiveButton } from './WatchFullLiveButton';

type LiveVideoContentProps = VideoPlayerProps<typeof AnyVideoType.LiveStream>;

/** The time from the layout of live video until its first frame has arrived and faded in, in ms. */
const FADE_IN = 1300;

const LiveShow = ({ video: { liveStreamId }, muted, onLoad }: LiveVideoContentProps) => {
  const liveStream = useLiveStreamDocument(liveStreamId);
  const show = useMemo(
    () => (liveStream ? CurrentShow.LiveShow.create(liveStream) : undefined),
    [liveStream],
  );
  useUpdateAnyVideoCurrentShow(show);
  const isOver = !show || !showInfo(show).isActive;
  const { available$, loaded$ } = useAnyVideoContext();
  useEffect(() => {
    if (isOver) available$.next(false);
  }, [isOver, available$]);
  // The video is gone once the viewer scrolls on, so the show's picture must be back.
  useEffect(() => () => loaded$.next(false), [loaded$]);
  const { arm } = useTimer();

  const { activeLiveStreamId$ } = useAnyVideoClipsContext();
  const [activeId, setActiveId] = useBehaviorSubject(activeLiveStreamId$);
  useEffect(() => () => setActiveId(undefined), [setActiveId]);
  const canvasStyle = useCanvasLayoutStyle();
  const openShow = useCommonAPI().useOpenShow();

  if (activeId && activeId !== liveStreamId) return null;
  if (!show) return <AnyVideoErrorContent />;
  if (!isOver)
    return (
      <>
        <View style={canvasStyle}>
          <LiveVideoContentRendererImpl
            liveShow={show}
            muted={muted}
            onLoad={() => {
              setActiveId(liveStreamId);
              arm(onLoad, FADE_IN);
            }}
          />
        </View>
        <WatchFullLiveButton onPress={() => openShow(show)} />
      </>
    );
  const replay = CurrentShow.Replay.create(show.liveStream);
  return (
    show.liveStream.masterPlaylist && (
      <WatchFullLiveButton title="Watch Replay" onPress={() => openShow(replay)} />
    )
  );
};

/** A live show. Joins its video channel only while it is the current video. */
export const LiveVideoContent = (props: LiveVideoContentProps) =>
  props.shouldPlay && (
    <View style={StyleSheet.absoluteFill}>
      <Suspense>
        <LiveShow {...props} />
      </Suspense>
    </View>
  );
