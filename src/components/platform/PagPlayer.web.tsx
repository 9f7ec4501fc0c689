import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { captureException } from '@/services/errors/captureException';
import type { PagPlayerProps } from './PagPlayerProps';

const Playback = ({ url, size, repeatCount, fallback }: PagPlayerProps) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    const leaving = new AbortController();
    const { signal } = leaving;
    const play = async () => {
      const { playPag } = await import('./playPag');
      if (canvas.current) await playPag(canvas.current, { url, repeatCount, signal });
      if (!signal.aborted) setIsDrawn(true);
    };
    play().catch((failure) => signal.aborted || captureException(failure));
    return () => leaving.abort();
  }, [url, repeatCount]);
  return (
    <View style={{ width: size, height: size }}>
      {!isDrawn && fallback}
      <canvas ref={canvas} style={{ position: 'absolute', width: size, height: size }} />
    </View>
  );
};

/** Plays an animation from its start. The player measures its canvas once, so each file and size gets a new one. */
export const PagPlayer = (props: PagPlayerProps) => (
  <Playback key={`${props.size} ${props.url}`} {...props} />
);
