import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Image } from '@/components/images/Image';
import type { MediaPreviewParams } from '@/components/navigation/cameraParams';
import { Video } from '@/components/playback/Video';

interface MediaPreviewProps extends Pick<MediaPreviewParams, 'type' | 'url' | 'resizeMode'> {
  onUndisplayable: () => void;
}

/** The photo or the looping video, under a spinner until it has loaded or failed. */
export const MediaPreview = ({ type, url, resizeMode = 'cover', onUndisplayable }: MediaPreviewProps) => {
  const [isLoading, setIsLoading] = useState(true);
  const settle = () => setIsLoading(false);
  return (
    <>
      {type === 'photo' && (
        <Image
          source={url}
          contentFit={resizeMode}
          onLoad={settle}
          onError={() => {
            settle();
            onUndisplayable();
          }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {type === 'video' && (
        <Video
          uri={url}
          fit={resizeMode}
          shouldPlay
          loop
          muted={false}
          onReady={settle}
          onStateChange={({ status }) => status === 'error' && settle()}
          style={StyleSheet.absoluteFill}
        />
      )}
      {isLoading && <ActivityIndicator aria-label="Loading" color="white" style={StyleSheet.absoluteFill} />}
    </>
  );
};
