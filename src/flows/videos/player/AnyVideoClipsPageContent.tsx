import { BehaviorSubject } from 'rxjs';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { AnyVideoClipsParams, AnyVideoSource } from '@/components/navigation/AnyVideoClipsParams';
import { AudioController } from '@/components/playback/AudioController';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { AnyVideoClips } from './AnyVideoClips';
import { AnyVideoClipsModal } from './AnyVideoClipsModal';
import { AnyVideoClipsProviderUnmemo } from './AnyVideoClipsProviderUnmemo';

const videosOf = (source: AnyVideoSource) =>
  source.type === 'infinite-list' ? source.videos$() : new BehaviorSubject(source.videos);

/** Opened with a list of videos, on the one that was pressed. */
const AnyVideoClipsPageContent = ({ source, index = 0, ...options }: AnyVideoClipsParams) => {
  const [videos] = useBehaviorSubject(useStableRef(() => videosOf(source)));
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
    </AudioController>
  );
};
export default AnyVideoClipsPageContent;
