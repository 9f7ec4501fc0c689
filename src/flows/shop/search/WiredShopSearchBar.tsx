import { useEffect, useMemo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { BehaviorSubject, debounceTime } from 'rxjs';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { ShopSearchBar } from './ShopSearchBar';

const TYPING_PAUSE = 500;

interface WiredShopSearchBarProps {
  initialQuery?: string;
  placeholder?: string;
  /**
   * Called immediately with the initial query, if there is one, and with the current query whenever the user
   * pauses typing.
   */
  onQueryChange?: (query: string) => void;
  onSearch?: (query: string) => void;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The search bar, with its text as its own state. */
export const WiredShopSearchBar = ({
  initialQuery = '',
  placeholder,
  onQueryChange,
  onSearch,
  onClose,
  style,
}: WiredShopSearchBarProps) => {
  const { rpx } = useResponsiveContext();
  const query$ = useMemo(() => new BehaviorSubject(initialQuery), [initialQuery]);
  const [query, setQuery] = useBehaviorSubject(query$);
  useEffect(() => {
    if (initialQuery) onQueryChange?.(initialQuery);
  }, [initialQuery, onQueryChange]);
  useEffect(() => {
    const settled = query$.pipe(debounceTime(TYPING_PAUSE)).subscribe(onQueryChange);
    return () => settled.unsubscribe();
  }, [query$, onQueryChange]);
  return (
    <View style={[styles.row, { height: rpx(44), gap: rpx(10) }, style]}>
      <ShopSearchBar
        query={query}
        placeholder={placeholder}
        onQueryChange={setQuery}
        onSearch={() => onSearch?.(query$.value)}
        canSearch={Boolean(query || initialQuery)}
        style={styles.field}
      />
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Close"
        // Closing after clearing the previous query also ends that search.
        onPress={() => (initialQuery && !query ? onSearch?.('') : onClose())}
      >
        <CloseIcon size={rpx(30)} fill={Colors.Lime} />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
});
