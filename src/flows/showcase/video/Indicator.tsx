import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** A notice over the video. */
export const Indicator = ({ text }: { text: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Animated.View
      role="status"
      pointerEvents="none"
      entering={FadeIn}
      exiting={FadeOut}
      style={[styles.box, { width: rpx(200), marginLeft: -rpx(100) }]}
    >
      <Typography.ButtonText color={Colors.Black} align="center">
        {text}
      </Typography.ButtonText>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: '40%',
    left: '50%',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderRadius: 10,
    backgroundColor: Colors.White,
  },
});
