import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { PictureProps } from '@/services/video/videoEngine';

interface StreamPictureProps extends PictureProps {
  stream: MediaStream | undefined;
  mirrored?: boolean;
}

/** Silent: the engine's loudspeaker plays the sound. */
export const Picture = ({ stream, mirrored = false, style }: StreamPictureProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [hasPicture, setHasPicture] = useState(false);

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    element.srcObject = stream ?? null;
    // An iPhone that saves power, or is hot, starts not even a silent picture before a press.
    const start = () => void (stream && element.paused && element.play().catch(onErrorIgnore));
    addEventListener('click', start, true);
    // The browser keeps a removed element that still has a stream, and through it the whole page that was left.
    return () => {
      removeEventListener('click', start, true);
      element.srcObject = null;
    };
  }, [stream]);

  return (
    <View style={[{ overflow: 'hidden' }, style]}>
      <video
        ref={video}
        autoPlay
        muted
        playsInline
        disablePictureInPicture
        onLoadedData={() => setHasPicture(true)}
        style={{
          position: 'absolute',
          // Browsers round a video's edges: what lies behind would show as a thin line.
          inset: -1,
          width: 'calc(100% + 2px)',
          height: 'calc(100% + 2px)',
          objectFit: 'cover',
          opacity: hasPicture ? 1 : 0,
          transition: 'opacity 0.3s',
          transform: mirrored ? 'scaleX(-1)' : undefined,
        }}
      />
    </View>
  );
};
