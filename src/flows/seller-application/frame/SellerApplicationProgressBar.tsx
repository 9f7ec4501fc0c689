import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { SellerApplicationStep } from '@/flows/seller-application/form/sellerApplicationFields';

const progressAt: Record<SellerApplicationStep, number> = {
  getStarted: 0,
  accountInfo: 0.2,
  codeVerify: 0.4,
  personalInfo: 0.6,
  storeInfo: 0.8,
  finished: 1,
};

export const SellerApplicationProgressBar = ({ step }: { step: SellerApplicationStep }) => {
  const [width, setWidth] = useState(0);
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(progressAt[step], { duration: 250, easing: Easing.linear });
  }, [progress, step]);
  const filled = useAnimatedStyle(() => ({ width: progress.value * width }));
  return (
    <View
      role="progressbar"
      aria-valuenow={100 * progressAt[step]}
      style={styles.track}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.filled, filled]}>
        <LinearGradient
          colors={['#96FF24', '#C5FE00']}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={{ width, height: 5 }}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  track: { height: 5, backgroundColor: '#282828' },
  filled: { height: 5, overflow: 'hidden' },
});
