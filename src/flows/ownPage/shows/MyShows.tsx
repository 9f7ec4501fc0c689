import { useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type BehaviorSubject, switchMap, tap } from 'rxjs';
import { useOpenShow } from '@/appComponents/commonActions/useOpenShow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { Section } from '@/flows/ownPage/sections/Section';
import { SectionRow } from '@/flows/ownPage/sections/SectionRow';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { myShowsWithDefaults$ } from './myShows';
import { ShowItem } from './ShowItem';

interface MyShowsProps {
  /** Each value reloads all shows. The row stays as it is meanwhile. */
  refreshSignal$: BehaviorSubject<number>;
  style?: StyleProp<ViewStyle>;
}

export const MyShows = ({ refreshSignal$, style }: MyShowsProps) => {
  const { searchService } = useServiceFactory();
  const { rpx } = useResponsiveContext();
  const openShow = useOpenShow();
  const last = useRef<CurrentShow[]>(undefined);
  const shows = useLocalObservable(
    () =>
      refreshSignal$.pipe(
        switchMap(() => myShowsWithDefaults$(searchService, last.current)),
        tap((list) => {
          last.current = list;
        }),
      ),
    [refreshSignal$, searchService],
  );
  return (
    <Section title="My Content" loading={!shows} empty={!shows?.length} minHeight={rpx(214)} style={style}>
      <SectionRow
        data={shows}
        keyExtractor={(show) => showInfo(show).identifier}
        renderItem={({ item }) => (
          <ShowItem
            itemData={item}
            onOpenShow={() =>
              openShow(item, shows ?? [], { reelOnly: item.type === 'seller' && item.reelOnly })
            }
          />
        )}
      />
    </Section>
  );
};
