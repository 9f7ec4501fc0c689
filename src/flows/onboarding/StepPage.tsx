import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useStepHeaderHeight } from './stepHeader';

interface StepPageProps {
  /** Stands at the lower end, for as long as there is room. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A page of the sign-in card. It scrolls where the card is lower than its content. */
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
