import { memo } from 'react';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import type { AnyShow } from '@/domain/show/AnyShow';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ProfileAnyShowCell, type ProfileAnyShowCellProps } from './ProfileAnyShowCell';

/** Returns the items that the user can swipe through from a pressed tile, and the index of the pressed one. */
type Provider<Item> = (pressed: Item) => { items: Item[]; index: number };

interface WiredProfileAnyShowCellProps extends Omit<ProfileAnyShowCellProps, 'onPress'> {
  onProvideShows?: Provider<CurrentShow>;
  onProvideAnyVideoClips?: Provider<AnyVideo>;
}

const kDefaultProvider = <Item,>(pressed: Item) => ({ items: [pressed], index: 0 });

/** A tile that opens its show or video. From there, the user can swipe to the others of the same kind in the grid. */
export const WiredProfileAnyShowCell = memo(
  ({
    onProvideShows = kDefaultProvider,
    onProvideAnyVideoClips = kDefaultProvider,
    ...cell
  }: WiredProfileAnyShowCellProps) => {
    const { useOpenShow } = useCommonAPI();
    const openShow = useOpenShow();
    const navigation = useAppModalNavigation();
    const open = usePersistFn((item: AnyShow) => {
      if ('show' in item) {
        const { items } = onProvideShows(item.show);
        openShow(item.show, items, item.type === 'storeReel' ? { reelOnly: true } : undefined);
      } else {
        const { items, index } = onProvideAnyVideoClips(item.video);
        navigation.navigate('_anyVideoClips', {
          source: { type: 'list', videos: items },
          index,
          productStack: false,
        });
      }
    });
    return <ProfileAnyShowCell {...cell} onPress={open} />;
  },
);
