import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';

/** The floating button over the feed that opens the search for people. */
export const SearchPill = () => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  const { push } = useAppModalNavigation();
  const place = { top: Math.max(top, rpx(15)), left: rpx(15), height: rpx(36), borderRadius: rpx(36) };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Search people"
      onPress={() => push('search', { type: 'accounts' })}
      style={[styles.search, place, { paddingRight: rpx(10) }]}
    >
      <SearchIcon size={rpx(22)} fill="rgba(255, 255, 255, 0.15)" />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  search: {
    position: 'absolute',
    width: '50%',
    alignItems: 'flex-end',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.05)',
  },
});
