import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { VStack } from '@/components/layout/VStack';
import { Typography } from '@/components/look/Typography';

/** Shown instead of a video whose show no longer exists. */
export const AnyVideoErrorContent = () => {
  const { rpx } = useResponsiveContext();
  return (
    <BlurView tint="dark" intensity={70} style={StyleSheet.absoluteFill}>
      <VStack style={[styles.column, { padding: rpx(30) }]}>
        <Typography.Title level={1} color="white" lineHeight={44}>
          Oops!
        </Typography.Title>
        <Typography.Text color="white" light style={styles.text}>
          Sorry, the video is not available right now. It might have been removed or inaccessible.
        </Typography.Text>
      </VStack>
    </BlurView>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
