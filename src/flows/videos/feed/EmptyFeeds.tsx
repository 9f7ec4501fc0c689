import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppIcon } from '@/components/avatars/AppIcon';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface EmptyFeedsProps {
  loading: boolean;
  /** Set if loading the videos has failed; missing if there just aren't any. */
  error?: unknown;
  onRetry: () => void;
}

export const EmptyFeeds = ({ loading, error, onRetry }: EmptyFeedsProps) => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  return (
    <ScrollView
      contentContainerStyle={[styles.content, { paddingTop: top + rpx(36), paddingHorizontal: rpx(30) }]}
    >
      {loading ? (
        <ActivityIndicator aria-label="Loading" color={Colors.Gray4} />
      ) : (
        <>
          <AppIcon size={rpx(80)} fill="#222" innerFill={Colors.Lime} style={{ marginBottom: rpx(15) }} />
          <Typography.Text
            role={error ? 'alert' : undefined}
            semiBold
            align="center"
            size={rpx(14)}
            lineHeight={rpx(21)}
            color={Colors.Gray4}
          >
            {error
              ? 'Oops! Something went wrong! '
              : "There're no available video contents recommended for you right now!"}
          </Typography.Text>
          {!!error && (
            <Button title="Retry" onPress={onRetry} style={{ marginTop: rpx(20), minWidth: rpx(140) }} />
          )}
        </>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
