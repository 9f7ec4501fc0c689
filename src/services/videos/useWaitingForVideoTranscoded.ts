import { useEffect, useState } from 'react';
import { filter, take } from 'rxjs';
import type { VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import { docDataWithIdMaybe } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { type VideoMessageDocument, videoMessageQuery } from './videoMessageQuery';

const isOver = ({ transcodeStatus, gifURL }: VideoMessageDocument) =>
  transcodeStatus === 'error' || (transcodeStatus === 'transcode' && Boolean(gifURL));

/** Returns `video` until the server has finished processing it, and then the stored message. */
export const useWaitingForVideoTranscoded = (
  video: VideoMessageInfo,
): { transcodeStatus?: VideoMessageInfo['transcodeStatus'] } => {
  const { messageId, transcodeStatus } = video;
  const [done, setDone] = useState<VideoMessageDocument>();
  const isWaiting = transcodeStatus === 'none' || transcodeStatus === 'processing';
  useEffect(() => {
    setDone(undefined);
    if (!isWaiting) return;
    const subscription = docDataWithIdMaybe(videoMessageQuery(messageId))
      .pipe(
        filter((message) => message !== undefined),
        filter(isOver),
        take(1),
      )
      .subscribe({ next: setDone, error: onErrorIgnore });
    return () => subscription.unsubscribe();
  }, [messageId, isWaiting]);
  return done ?? video;
};
