import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useStepHeaderHeight } from './stepHeader';

interface StepPageProps {
  /** Shown at the bottom of the card, or below the content if that is taller. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A page of the sign-in card. Scrolls if its content is taller than the card. */
export const StepPage = ({ footer, children }: StepPageProps) => {
  const { rpx } = useResponsiveContext();
  const top = useStepHeaderHeight();
  return (
    <ScrollView
      style={styles.fill}
      contentContainerStyle={[
        styles.content,
        { gap: rpx(16), paddingTop: top * 0.75, paddingHorizontal: rpx(28), paddingBottom: rpx(18) },
      ]}
      keyboardShouldPersistTaps="handled"
    >
      <View>{children}</View>
      <View>{footer}</View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between' },
});
