import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { AddToWatchlist } from './AddToWatchlist';
import { useToggleUpcomingShowInWatchList } from './useToggleUpcomingShowInWatchList';

interface WiredAddToWatchlistProps {
  upcoming: UpcomingShow;
  size?: number;
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Called on each press, before the list changes. */
  onPress?: () => void;
  accessoryView?: (state: { added: boolean; loading: boolean }) => ReactNode;
}

/** Puts a coming show on the user's watch list, or takes it off. */
export const WiredAddToWatchlist = ({
  upcoming,
  size,
  tintColor,
  style,
  onPress,
  accessoryView,
}: WiredAddToWatchlistProps) => {
  const { rpx } = useResponsiveContext();
  const { added, disabled, toggleInWatchlist } = useToggleUpcomingShowInWatchList(upcoming);
  const { loading, onPromise } = toggleInWatchlist;
  if (disabled) return null;
  const toggle = async () => {
    onPress?.();
    await onPromise();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={added ? 'Remove from watch list' : 'Add to watch list'}
      disabled={loading}
      onPress={toggle}
      style={style}
    >
      <AddToWatchlist added={added} loading={loading} size={size ?? rpx(44)} tintColor={tintColor} />
      {accessoryView?.({ added, loading })}
    </TouchableOpacity>
  );
};
