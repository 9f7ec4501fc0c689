import { useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { type BehaviorSubject, debounceTime } from 'rxjs';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { ClearButton } from '@/components/search/ClearButton';
import { MobileSearchBar } from '@/components/search/MobileSearchBar';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

interface InventorySearchBarProps {
  query$: BehaviorSubject<string>;
  /** Called when the user pauses typing, or immediately when the search is submitted. */
  onSearch: (query: string) => void;
  onSave: (query: string) => void;
}

const REST = 500;

export const InventorySearchBar = ({ query$, onSearch, onSave }: InventorySearchBarProps) => {
  const { rpx } = useResponsiveContext();
  const [query, setQuery] = useBehaviorSubject(query$);
  const search = usePersistFn(onSearch);
  useEffect(() => {
    const typing = query$.pipe(debounceTime(REST)).subscribe(search);
    return () => typing.unsubscribe();
  }, [query$, search]);
  const text = query.trim();
  return (
    <MobileSearchBar
      placeholder="Search Products"
      query={query}
      onQueryChange={setQuery}
      onSearch={() => search(query)}
      contentContainerStyle={{ paddingLeft: rpx(10) }}
      beforeText={
        <ClearButton disabled={!text} onPress={() => setQuery('')} style={{ marginRight: rpx(8) }} />
      }
      afterText={
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: rpx(8), marginHorizontal: rpx(10) }}>
          {!!text && (
            <TouchableOpacity
              role="button"
              onPress={() => onSave(text)}
              style={{
                paddingVertical: rpx(4),
                paddingHorizontal: rpx(10),
                borderRadius: rpx(13),
                backgroundColor: Colors.Lime,
              }}
            >
              <Typography.ButtonText color={Colors.Black}>Save</Typography.ButtonText>
            </TouchableOpacity>
          )}
          <TouchableOpacity
            role="button"
            aria-label="Search"
            hitSlop={6}
            disabled={!query}
            onPress={() => search(query)}
            style={{ opacity: query ? 1 : 0.5 }}
          >
            <SearchIcon size={rpx(24)} />
          </TouchableOpacity>
        </View>
      }
    />
  );
};
