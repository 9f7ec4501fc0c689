import { useShare } from '@/appComponents/sharing/useShare';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { isAnyVideoShareable } from '@/domain/anyVideo/anyVideoRights';
import type { SharingTarget } from '@/domain/sharing/SharingTarget';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { type DocumentRef, readDocDataOrNull } from '@/services/cloud';
import { liveStreamDoc, upcomingShowDoc } from '@/services/shows/showDocuments';

const showTarget = async <Data>(
  document: DocumentRef<Data>,
  toShow: (data: Data & { id: string }) => CurrentShow,
): Promise<SharingTarget | undefined> => {
  const data = await readDocDataOrNull(document);
  return data ? { type: 'show', show: toShow(data) } : undefined;
};

const targetOf = async (video: AnyVideo): Promise<SharingTarget | undefined> => {
  if (!isAnyVideoShareable(video)) return undefined;
  switch (video.type) {
    case AnyVideoType.Review:
      return { type: 'review', message: video };
    case AnyVideoType.Clips:
      return { type: 'kesclip', video };
    case AnyVideoType.UpcomingShow:
      return showTarget(upcomingShowDoc(video.upcomingShowId), CurrentShow.UpcomingShow.create);
    case AnyVideoType.LiveStream:
      return showTarget(liveStreamDoc(video.liveStreamId), CurrentShow.LiveShow.create);
    case AnyVideoType.LiveReplay:
      return showTarget(liveStreamDoc(video.liveStreamId), CurrentShow.Replay.create);
    default:
      return undefined;
  }
};

export const useShareAnyVideo = (video: AnyVideo) => {
  const share = useShare();
  return usePersistFn(async () => {
    const target = await targetOf(video);
    if (!target) throw new Error('Share is not supported for this video');
    share({ target, asset: { type: 'video', uri: video.videoURL || video.originalVideoURL || '' } });
  });
};
