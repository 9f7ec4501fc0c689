import { ActivityIndicator, StyleSheet, TouchableOpacity } from 'react-native';
import { useToggleUpcomingShowInWatchList } from '@/appComponents/watchlist/useToggleUpcomingShowInWatchList';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { CheckIcon } from './showCellIcons';

/** Adds an upcoming show to the user's watchlist, or removes it. */
export const WiredUpcomingShowButton = ({ show }: { show: UpcomingShow }) => {
  const { rpx } = useResponsiveContext();
  const { added, disabled, toggleInWatchlist } = useToggleUpcomingShowInWatchList(show);
  const { loading, onPromise } = toggleInWatchlist;
  if (disabled) return null;
  const frame = {
    height: rpx(24),
    paddingHorizontal: rpx(added ? 10 : 15),
    borderRadius: rpx(12),
    borderWidth: Math.max(1, rpx(1)),
    borderColor: added ? Colors.Purple : 'rgba(0, 0, 0, 1)',
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={added ? 'Remove from watch list' : 'Add to watch list'}
      hitSlop={10}
      disabled={loading}
      onPress={() => onPromise()}
      style={[styles.button, frame, { gap: rpx(4) }]}
    >
      {loading ? (
        <ActivityIndicator size="small" color="#000" style={styles.spinner} />
      ) : (
        added && <CheckIcon size={rpx(12)} fill={Colors.Purple} />
      )}
      <Typography.Label bold size={rpx(10)} lineHeight={rpx(14)} color={added ? Colors.Purple : '#000'}>
        {added ? 'Added' : 'Add'}
      </Typography.Label>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  spinner: { transform: [{ scale: 0.6 }] },
});
