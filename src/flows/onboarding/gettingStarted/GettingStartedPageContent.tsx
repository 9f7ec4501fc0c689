import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dropShadow } from '@/components/layout/dropShadow';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { RisingHearts } from './RisingHearts';
import { roomAboveHeads, WelcomePicture } from './WelcomePicture';

interface GettingStartedPageContentProps {
  getStartedButtonText?: string;
  onGetStartedPress: () => void;
  scaled?: Rpx;
}

export const GettingStartedPageContent = ({
  getStartedButtonText = 'Get Started',
  onGetStartedPress,
  scaled,
}: GettingStartedPageContentProps) => {
  const { rpx, dimens } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  const [isPictureDone, setIsPictureDone] = useState(false);
  const scale = scaled ?? rpx;

  const titleSize = scale(32);
  const lineHeight = scale(36);
  const above = scale(57) + top / 2;
  const isLow = dimens.width > dimens.height && roomAboveHeads(dimens) < above + 4 * lineHeight;
  const title = {
    fontSize: titleSize,
    lineHeight,
    letterSpacing: titleSize * -0.05,
    marginTop: isLow ? scale(6) : above,
  };
  const height = Math.max(40, scale(48));
  const button = {
    width: Math.max(240, scale(242)),
    height,
    borderRadius: height / 2,
    marginBottom: scale(isLow ? 16 : 130),
  };
  const labelSize = Math.max(21, scale(24));
  const label = { fontSize: labelSize, lineHeight: scale(35), letterSpacing: labelSize * -0.02 };
  return (
    <Animated.View entering={FadeIn.duration(250)} exiting={FadeOut.duration(250)} style={styles.fill}>
      <View style={[styles.fill, !isPictureDone && styles.hidden]}>
        <WelcomePicture onLoadEnd={() => setIsPictureDone(true)} />
        <RisingHearts />
        <View style={styles.column}>
          <Text role="heading" style={[styles.title, title]}>
            {isLow
              ? 'Welcome to Zezozoredaz!\nA live-shopping community'
              : 'Welcome to\nZezozoredaz!\nA live-shopping\ncommunity'}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={onGetStartedPress}
            style={[styles.button, button]}
          >
            <Text style={[styles.label, label]}>{getStartedButtonText}</Text>
          </TouchableOpacity>
        </View>
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  hidden: { opacity: 0 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  title: { color: 'black', textAlign: 'center', fontFamily: FontFamily.Sequel100Black45 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#e4ff5f',
    ...dropShadow(3, 5, 23, 'rgba(228, 255, 95, 0.89)'),
  },
  label: { color: 'black', textAlign: 'center', fontWeight: '600' },
});
