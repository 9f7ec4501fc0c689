import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { ViewToken } from 'react-native';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import { Strip, type StripChoice } from './Strip';
import { useSellerClips } from './useSellerClips';
import { VideoCard } from './VideoCard';

/** How many cards beyond each side of the visible ones also hold a player. */
const NEAR = 2;

export const ClipsVideos = ({ selected, onSelect }: StripChoice<KesClipVideoInfo>) => {
  const clips = useSellerClips(32);
  const isFocused = useIsFocused();
  const [inView, setInView] = useState({ first: 0, last: 0 });
  const onViewableItemsChanged = useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const indexes = viewableItems.flatMap(({ index }) => index ?? []);
    if (indexes.length) setInView({ first: Math.min(...indexes), last: Math.max(...indexes) });
  }, []);
  return (
    <Strip
      pagination={clips}
      selected={selected}
      loadingTile={{ width: 110, height: 150 }}
      onViewableItemsChanged={onViewableItemsChanged}
      render={(clip, index) => (
        <VideoCard
          video={clip}
          selected={!!selected}
          visible={!!selected || (index >= inView.first - NEAR && index <= inView.last + NEAR)}
          play={isFocused}
          onPress={onSelect}
        />
      )}
    />
  );
};
