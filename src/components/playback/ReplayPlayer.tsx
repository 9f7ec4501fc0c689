import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { makeDebug } from '@/services/debug';
import { useReplayPlayerContext } from './ReplayPlayerContext';
import { useContinuePlayback } from './useContinuePlayback';
import { useKeepAwake } from './useKeepAwake';
import { useMuteRefusedVideo } from './useMuteRefusedVideo';
import { useMuteState } from './useMuteState';
import { Video } from './Video';
import type { PlaybackState, VideoHandle, VideoProps } from './VideoProps';

const debug = makeDebug('showcase:replay-player');

interface ReplayPlayerProps {
  /** The playback id. */
  id: string;
  masterPlayList: string;
  shouldPlay?: boolean;
  shouldBeMuted?: boolean;
  loop?: boolean;
  resizeMode?: VideoProps['fit'];
  onReady?: VideoProps['onReady'];
  style?: StyleProp<ViewStyle>;
}

/** Plays the recording of a show. A tap shows its controls. */
export const ReplayPlayer = ({
  id,
  masterPlayList,
  shouldPlay = true,
  shouldBeMuted = false,
  loop,
  resizeMode,
  onReady,
  style,
}: ReplayPlayerProps) => {
  const { visible$, state$, command$ } = useReplayPlayerContext();
  const [muted] = useMuteState();
  const muteRefused = useMuteRefusedVideo();
  const isMobile = useIsMobileLayout();
  const player = useRef<VideoHandle>(null);
  const [hasStarted, setHasStarted] = useState(false);
  useKeepAwake('video-replay');

  useEffect(() => {
    const obeying = command$.subscribe((command) => {
      if (command.type === 'pause') player.current?.pause();
      else if (command.type === 'seeking') player.current?.seek(command.position);
      else if (command.type === 'replay' || state$.value.status === 'ended') player.current?.seek(0);
      else player.current?.play();
    });
    return () => obeying.unsubscribe();
  }, [command$, state$]);

  const remember = useContinuePlayback({ player, id, shouldPlay, startsOver: true });
  const follow = (state: PlaybackState) => {
    if (state.status === 'error') {
      debug.error('replay player error: %s', state.error);
      return state$.next({ ...state$.value, status: 'error', error: state.error });
    }
    state$.next(state);
    remember(state);
    if (state.status === 'playing') setHasStarted(true);
  };
  return (
    <Pressable accessible={false} tabIndex={-1} style={style} onPress={() => visible$.next(true)}>
      <Video
        ref={player}
        uri={masterPlayList}
        shouldPlay={shouldPlay}
        muted={muted || shouldBeMuted}
        loop={loop}
        fit={resizeMode ?? (isMobile ? 'cover' : 'contain')}
        onStateChange={follow}
        onStartRefused={muteRefused}
        onReady={onReady}
        style={StyleSheet.absoluteFill}
      />
      {shouldPlay && !hasStarted && <ActivityIndicator color="white" style={StyleSheet.absoluteFill} />}
    </Pressable>
  );
};
