import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppIcon } from '@/components/avatars/AppIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const EmptyFeeds = ({ loading }: { loading: boolean }) => {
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
          <Typography.Text semiBold align="center" size={rpx(14)} lineHeight={rpx(21)} color={Colors.Gray4}>
            {"There're no available video contents recommended for you right now!"}
          </Typography.Text>
        </>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
