import { useMemo, useState } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import { isFoundBy } from '@/domain/basics/isFoundBy';
import type { StripChoice } from '@/flows/rovanta/pickers/Strip';
import { useSellerClips } from '@/flows/rovanta/pickers/useSellerClips';
import { VideoCard } from '@/flows/rovanta/pickers/VideoCard';
import { ChooserGrid, ChooserPage } from './ChooserPage';
import type { CreateRovantaParamList } from './useCreateRovantaNavigation';

/** The clips service has no search, so this only searches the titles of the clips that have been loaded. */
const ClipGrid = ({ query, selected, onSelect }: StripChoice<KesClipVideoInfo> & { query: string }) => {
  const { rpx } = useResponsiveContext();
  const clips = useSellerClips(20);
  const data = useMemo(
    () => clips.data.filter(({ videoTitle }) => isFoundBy(query, videoTitle ?? '')),
    [clips.data, query],
  );
  return (
    <ChooserGrid
      pagination={{ ...clips, data }}
      render={(clip, size) => (
        <VideoCard
          video={clip}
          visible
          selected={clip.id === selected?.id}
          onPress={onSelect}
          style={{ width: size, height: size + rpx(25) }}
        />
      )}
    />
  );
};

const SelectClip = ({ selectedClip, onDone }: CreateRovantaParamList['_selectClip']) => {
  const [choice, setChoice] = useState(selectedClip);
  return (
    <ChooserPage onConfirm={() => onDone(choice)}>
      {(query) => <ClipGrid query={query} selected={choice} onSelect={setChoice} />}
    </ChooserPage>
  );
};

export const SelectClipForRovanta = wrapNavigatorScreen(SelectClip, { title: 'Select Clip' });
