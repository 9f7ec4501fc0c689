import { memo, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Video } from '@/components/playback/Video';
import type { ChatMessageType } from '@/domain/chat/ChatMessage';
import { getVideoAddress, isLocalVideoThumbnail } from '@/domain/chat/messageContent';
import { PlayIcon } from '@/flows/community/chat/chatIcons';
import { type BubbleProps, getChatMessageBorderRadiusStyles, isQuote } from './bubbleShapes';
import { useMessageImageSize } from './bubbleSizes';
import { MediaRow } from './MediaRow';

interface StillProps {
  thumbnailUri?: string;
  videoUri?: string;
  iconSize: number;
}

/** The thumbnail, or the paused video if there is none. */
const Still = ({ thumbnailUri, videoUri, iconSize }: StillProps) => {
  const [hasSettled, setHasSettled] = useState(false);
  const fallbackVideoUri = thumbnailUri ? undefined : videoUri;
  return (
    <>
      {fallbackVideoUri ? (
        <Video
          uri={fallbackVideoUri}
          shouldPlay={false}
          muted
          fit="cover"
          onReady={() => setHasSettled(true)}
          onStateChange={({ status }) => status === 'error' && setHasSettled(true)}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <KesImage uri={thumbnailUri} style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.scrim}>
        {fallbackVideoUri && !hasSettled ? (
          <ActivityIndicator color={Colors.White} />
        ) : (
          <PlayIcon size={iconSize} fill={Colors.White} />
        )}
      </View>
    </>
  );
};

export const VideoMessage = memo(({ message, mode }: BubbleProps<ChatMessageType.Video>) => {
  const { rpx } = useResponsiveContext();
  const { thumbnail } = message.content;
  const thumbnailUri =
    thumbnail && (isLocalVideoThumbnail(thumbnail) ? thumbnail.localFileUri : thumbnail.url);
  const size = useMessageImageSize(thumbnailUri ? thumbnail : message.content);
  const sources = { thumbnailUri, videoUri: getVideoAddress(message) };
  if (isQuote(mode))
    return (
      <MediaRow label="Video" mode={mode}>
        <Still {...sources} iconSize={rpx(10)} />
      </MediaRow>
    );
  return (
    <View
      role="img"
      aria-label="Video"
      style={[styles.frame, size, getChatMessageBorderRadiusStyles(rpx(8), mode)]}
    >
      <Still {...sources} iconSize={Math.min(size.width, size.height) / 4} />
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: '#222' },
  scrim: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
