import { useMemo, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { ReviewBottomSheetSlot } from '@/appComponents/orders/review/ReviewBottomSheetSlot';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { AnyVideoClipsParams, AnyVideoSource } from '@/components/navigation/AnyVideoClipsParams';
import { AudioController } from '@/components/playback/AudioController';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { AnyVideoClips } from './AnyVideoClips';
import { AnyVideoClipsModal } from './AnyVideoClipsModal';
import { AnyVideoClipsProviderUnmemo } from './AnyVideoClipsProviderUnmemo';

const videosOf = (source: AnyVideoSource) =>
  source.type === 'infinite-list' ? source.videos$() : new BehaviorSubject(source.videos);

/** Opened with a list of videos, on the one that was pressed. */
const AnyVideoClipsPageContent = ({ source, index = 0, ...given }: AnyVideoClipsParams) => {
  const [listed] = useBehaviorSubject(useStableRef(() => videosOf(source)));
  // The list that opened the player does not tell it of what is edited in here.
  const [edited, setEdited] = useState<Record<string, AnyVideo>>({});
  const videos = useMemo(() => listed.map((video) => edited[video.id] ?? video), [listed, edited]);
  const onUpdated = usePersistFn((video: AnyVideo) => {
    setEdited((others) => ({ ...others, [video.id]: video }));
    given.onUpdated?.(video);
  });
  const options = { ...given, onUpdated };
  // Both forms of the player share it, so that the video on view stays when the window changes the form.
  const currentIndex$ = useStableRef(() => new BehaviorSubject(videos[index] ? index : 0));
  const isMobile = useIsMobileLayout();
  const pager = (
    <AnyVideoClips
      videos={videos}
      onEndReached={source.type === 'infinite-list' ? source.onLoadMore : undefined}
    />
  );
  return (
    <AudioController>
      <ReviewBottomSheetSlot>
        {isMobile ? (
          <LayoutMeasurer>
            <AnyVideoClipsProviderUnmemo {...options} currentIndex$={currentIndex$}>
              {pager}
            </AnyVideoClipsProviderUnmemo>
          </LayoutMeasurer>
        ) : (
          <AnyVideoClipsModal {...options} currentIndex$={currentIndex$} videoCount={videos.length}>
            {pager}
          </AnyVideoClipsModal>
        )}
      </ReviewBottomSheetSlot>
    </AudioController>
  );
};
export default AnyVideoClipsPageContent;
