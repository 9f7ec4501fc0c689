import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';

/** The layout of the tip jar's pages: a large picture of the jar, the content below it, and one button. */
export const TipJarPageFrame = ({ button, children }: { button: ReactNode; children: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  useSetIQKeyboardManager(true);
  return (
    <PanelScrollViewProvider>
      <PanelScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
        <View style={styles.background}>
          <Image
            source={require('./assets/tipJarBigImage.png')}
            resizeMode="contain"
            style={styles.picture}
          />
        </View>
        <View style={{ padding: rpx(15), gap: rpx(6) }}>{children}</View>
      </PanelScrollView>
      <PanelBottomView style={styles.bar}>{button}</PanelBottomView>
    </PanelScrollViewProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  background: { width: '100%', aspectRatio: 1.25, backgroundColor: Colors.LayoutBG },
  picture: { width: '100%', height: '100%' },
  bar: { backgroundColor: Colors.White },
});
