import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';

/** Plays one review or thank-you video. If it is editable, the seller's products aren't offered beside it. */
export const usePlayOrderVideo = ({ editable }: { editable: boolean }) => {
  const navigation = useRootNavigation();
  return (video: VideoMessageInfo) =>
    navigation.push('_anyVideoClips', {
      source: { type: 'list', videos: [video] },
      ...(editable && { editable, productStack: false }),
    });
};
