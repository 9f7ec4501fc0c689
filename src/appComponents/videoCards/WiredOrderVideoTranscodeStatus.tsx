import { memo } from 'react';
import { ErrorCircleIcon } from '@/components/icons/ErrorCircleIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import { useWaitingForVideoTranscoded } from '@/services/videos/useWaitingForVideoTranscoded';

/** The transcoding status of a video that has just been sent. */
export const WiredOrderVideoTranscodeStatus = memo(({ video }: { video: VideoMessageInfo }) => {
  const { rpx } = useResponsiveContext();
  const { transcodeStatus } = useWaitingForVideoTranscoded(video);
  if (transcodeStatus === 'transcode') return null;
  if (transcodeStatus === 'error') return <ErrorCircleIcon size={rpx(20)} fill={Colors.Red} />;
  return (
    <Typography.Text regular color={Colors.Gray3}>
      Transcoding...
    </Typography.Text>
  );
});
