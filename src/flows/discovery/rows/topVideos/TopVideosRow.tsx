import type { ReactElement } from 'react';
import type { Observable } from 'rxjs';
import { distinctUntilChanged, of } from 'rxjs';
import type { RelatedVideosProvider } from '@/appComponents/videoCards/anyVideoRelatedProviderFactory';
import { useVideoCoverOptions } from '@/appComponents/videoCards/useVideoCoverOptions';
import { WiredAnyVideoCard, type WiredAnyVideoCardProps } from '@/appComponents/videoCards/WiredAnyVideoCard';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { DiscoveryContentSection } from '@/flows/discovery/rows/section/DiscoveryContentSection';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { DiscoveryTopVideosContentLoader } from './DiscoveryTopVideosContentLoader';
import type { useDiscoveryTopVideosMetrics } from './useDiscoveryTopVideosMetrics';

interface TopVideosRowProps
  extends Pick<WiredAnyVideoCardProps, 'elements' | 'profileOpenScene' | 'profileProps' | 'onPress'> {
  title: string;
  /** Undefined until they are loaded. */
  videos: AnyVideo[] | undefined;
  metrics: ReturnType<typeof useDiscoveryTopVideosMetrics>;
  /** Whether the page has the focus: only then the covers play. */
  focused$?: Observable<boolean>;
  onProvideRelatedVideos: RelatedVideosProvider;
  onLoadMore?: () => void;
  renderFooter?: () => ReactElement | null;
  /** Shown instead of the default text if there are no videos. */
  emptyMessage?: ReactElement;
}

const isSame = (a: AnyVideo, b: AnyVideo) => a.id === b.id;

export const TopVideosRow = ({
  title,
  videos,
  metrics,
  focused$ = of(true),
  onLoadMore,
  renderFooter,
  emptyMessage,
  ...card
}: TopVideosRowProps) => {
  const cover = useVideoCoverOptions();
  const isFocused = useLocalObservable(() => focused$.pipe(distinctUntilChanged()), [focused$], true);
  const { containerPadding, imageWidth, imageHeight, borderRadius, itemSize } = metrics;
  return (
    <DiscoveryContentSection
      title={title}
      items={videos}
      itemSize={itemSize}
      itemsEqual={isSame}
      extraData={isFocused}
      renderItem={(video) => (
        <WiredAnyVideoCard
          video={video}
          play={isFocused}
          {...cover}
          emojiPlacement="top-right"
          profilePlacement="bottom-outside"
          contentContainerStyle={{ width: imageWidth, height: imageHeight, borderRadius }}
          {...card}
        />
      )}
      onLoadMore={onLoadMore}
      renderFooter={renderFooter}
      emptyMessage={emptyMessage}
      ContentLoader={DiscoveryTopVideosContentLoader}
      contentContainerStyle={{ paddingHorizontal: containerPadding }}
    />
  );
};
