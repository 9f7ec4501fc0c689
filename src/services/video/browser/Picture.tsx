import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { PictureProps } from '@/services/video/videoEngine';

interface StreamPictureProps extends PictureProps {
  stream: MediaStream | undefined;
  mirrored?: boolean;
}

/** Shows a stream without its sound, which the engine's `Loudspeaker` plays. */
export const Picture = ({ stream, mirrored = false, style }: StreamPictureProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [hasPicture, setHasPicture] = useState(false);

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    element.srcObject = stream ?? null;
    // In low power mode, or when hot, an iPhone doesn't even autoplay muted video before the first press.
    const start = () => void (stream && element.paused && element.play().catch(onErrorIgnore));
    addEventListener('click', start, true);
    // The browser would keep a removed element that still has a stream in memory, and with it the whole unmounted page.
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
          // Browsers round the position of a video's edges: the background would show as a thin line.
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
