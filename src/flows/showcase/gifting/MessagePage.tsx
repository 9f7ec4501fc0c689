import type { ReactNode } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { CentralizedScrollView } from '@/components/lists/CentralizedScrollView';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';

const inPanel = (props: ScrollViewProps) => <PanelScrollView {...props} />;

/** A page of the sheet with a short message in the middle and one button below. */
export const MessagePage = ({ button, children }: { button: ButtonProps; children: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={styles.page}>
      <CentralizedScrollView
        renderScrollView={inPanel}
        style={styles.page}
        contentContainerStyle={[styles.message, { gap: rpx(18), padding: rpx(20) }]}
      >
        {children}
      </CentralizedScrollView>
      <PanelBottomView>
        <Button {...button} />
        <SecondPressGuard />
      </PanelBottomView>
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, message: { alignItems: 'center' } });
