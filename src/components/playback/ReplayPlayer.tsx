import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { makeDebug } from '@/services/debug';
import { Film } from './Film';
import type { FilmHandle, FilmProps, PlaybackState } from './FilmProps';
import { useReplayPlayerContext } from './ReplayPlayerContext';
import { useContinuePlayback } from './useContinuePlayback';
import { useKeepAwake } from './useKeepAwake';
import { useMuteState } from './useMuteState';

const debug = makeDebug('showcase:replay-player');

interface ReplayPlayerProps {
  /** The playback id. */
  id: string;
  masterPlayList: string;
  shouldPlay?: boolean;
  shouldBeMuted?: boolean;
  loop?: boolean;
  resizeMode?: FilmProps['fit'];
  onReady?: FilmProps['onReady'];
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
  const isMobile = useIsMobileLayout();
  const film = useRef<FilmHandle>(null);
  const [hasStarted, setHasStarted] = useState(false);
  useKeepAwake('video-replay');

  useEffect(() => {
    const obeying = command$.subscribe((command) => {
      if (command.type === 'pause') film.current?.pause();
      else if (command.type === 'seeking') film.current?.seek(command.position);
      else if (command.type === 'replay' || state$.value.status === 'ended') film.current?.seek(0);
      else film.current?.play();
    });
    return () => obeying.unsubscribe();
  }, [command$, state$]);

  const remember = useContinuePlayback({ film, id, shouldPlay, startsOver: true });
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
      <Film
        ref={film}
        uri={masterPlayList}
        shouldPlay={shouldPlay}
        muted={muted || shouldBeMuted}
        loop={loop}
        fit={resizeMode ?? (isMobile ? 'cover' : 'contain')}
        onStateChange={follow}
        onReady={onReady}
        style={StyleSheet.absoluteFill}
      />
      {shouldPlay && !hasStarted && <ActivityIndicator color="white" style={StyleSheet.absoluteFill} />}
    </Pressable>
  );
};
