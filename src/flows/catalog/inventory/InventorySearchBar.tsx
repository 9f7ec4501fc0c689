import { useEffect } from 'react';
import { TouchableOpacity } from 'react-native';
import { type BehaviorSubject, debounceTime } from 'rxjs';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { MobileSearchBar } from '@/components/search/MobileSearchBar';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

interface InventorySearchBarProps {
  query$: BehaviorSubject<string>;
  /** Hears of a text once the typing has come to rest, or at once when it is sent. */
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
    >
      {!!text && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={10}
          onPress={() => onSave(text)}
          style={{ marginLeft: rpx(12) }}
        >
          <Typography.Text semiBold color={Colors.Lime}>
            Save
          </Typography.Text>
        </TouchableOpacity>
      )}
    </MobileSearchBar>
  );
};
