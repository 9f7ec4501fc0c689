import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { AnyVideoScrollBar } from '@/flows/videos/overlay/products/AnyVideoScrollBar';
import { RefreshIcon } from './RefreshIcon';

interface FeedSideColumnProps {
  /** `onPrev` and `onNext` are missing if there is no such video. */
  onPrev?: () => void;
  onNext?: () => void;
  width: number;
  isLoading: boolean;
  onRefresh: () => void;
}

/** Buttons for desktop browsers, where users can't swipe: refresh, previous and next video. */
export const FeedSideColumn = ({ width, isLoading, onRefresh, onPrev, onNext }: FeedSideColumnProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.side, { width }]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Refresh"
        disabled={isLoading}
        onPress={onRefresh}
        style={[styles.refresh, { height: rpx(44) }]}
      >
        {isLoading ? (
          <ActivityIndicator color="rgba(255, 255, 255, 0.5)" />
        ) : (
          <RefreshIcon size={rpx(32)} fill="rgba(255, 255, 255, 0.35)" />
        )}
      </TouchableOpacity>
      <AnyVideoScrollBar
        prev={onPrev !== undefined}
        next={onNext !== undefined}
        onPrev={() => onPrev?.()}
        onNext={() => onNext?.()}
        style={[styles.arrows, { gap: rpx(12) }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  side: { position: 'absolute', top: 0, right: 0, bottom: 0 },
  refresh: { alignItems: 'center', justifyContent: 'center' },
  arrows: { flex: 1, justifyContent: 'center' },
});
