import { type ReactNode, useState } from 'react';
import { Platform, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface StepPageProps {
  /** Lies over the page's lower edge. */
  bar?: ReactNode;
  /** The bar's background if the content is long enough to scroll beneath it. */
  shadeColor: string;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One step of a flow. Its content can be scrolled until it ends above the step's buttons. */
export const StepPage = ({ bar, shadeColor, style, contentContainerStyle, children }: StepPageProps) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const [barHeight, setBarHeight] = useState(0);
  const [visibleHeight, setVisibleHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const hasShade = Math.round(contentHeight) > Math.round(visibleHeight);
  return (
    <View style={[styles.page, style]}>
      <ScrollView
        showsVerticalScrollIndicator={Platform.OS === 'web'}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => setVisibleHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => setContentHeight(height)}
        contentContainerStyle={contentContainerStyle}
      >
        {children}
        {/* Not a padding, because browsers don't call `onContentSizeChange` when a padding changes. */}
        <View style={{ height: bar ? barHeight + rpx(10) : bottom }} />
      </ScrollView>
      {bar && (
        <View
          onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
          style={[
            styles.bar,
            {
              paddingTop: rpx(15),
              paddingBottom: bottom || rpx(15),
              paddingHorizontal: rpx(20),
              backgroundColor: hasShade ? shadeColor : 'transparent',
            },
          ]}
        >
          {bar}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
