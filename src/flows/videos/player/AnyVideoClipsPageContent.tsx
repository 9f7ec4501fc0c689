import { useMemo, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { ReviewBottomSheetSlot } from '@/appComponents/orders/review/ReviewBottomSheetSlot';
import type { AnyVideoClipsParams, AnyVideoSource } from '@/components/navigation/AnyVideoClipsParams';
import { AudioController } from '@/components/playback/AudioController';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { AnyVideoClips } from './AnyVideoClips';
import { AnyVideoClipsModal } from './AnyVideoClipsModal';

const videosOf = (source: AnyVideoSource) =>
  source.type === 'infinite-list' ? source.videos$() : new BehaviorSubject(source.videos);

/** The player's page. Starts at the video that was pressed in a list. */
const AnyVideoClipsPageContent = ({ source, index = 0, ...given }: AnyVideoClipsParams) => {
  const [listed] = useBehaviorSubject(useStableRef(() => videosOf(source)));
  // Videos edited in the player: the list that opened it doesn't pass on their changes.
  const [edited, setEdited] = useState<Record<string, AnyVideo>>({});
  const videos = useMemo(() => listed.map((video) => edited[video.id] ?? video), [listed, edited]);
  const onUpdated = usePersistFn((video: AnyVideo) => {
    setEdited((others) => ({ ...others, [video.id]: video }));
    given.onUpdated?.(video);
  });
  const currentIndex$ = useStableRef(() => new BehaviorSubject(videos[index] ? index : 0));
  return (
    <AudioController>
      <ReviewBottomSheetSlot>
        <AnyVideoClipsModal
          {...given}
          onUpdated={onUpdated}
          currentIndex$={currentIndex$}
          videoCount={videos.length}
        >
          <AnyVideoClips
            videos={videos}
            onEndReached={source.type === 'infinite-list' ? source.onLoadMore : undefined}
          />
        </AnyVideoClipsModal>
      </ReviewBottomSheetSlot>
    </AudioController>
  );
};
export default AnyVideoClipsPageContent;
