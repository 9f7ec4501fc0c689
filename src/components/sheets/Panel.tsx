import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useUnsavedForm } from '@/components/forms/unsavedForms';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';

interface PanelProps {
  /** Stays at the bottom of the page, below the scrolling content. */
  bar?: ReactNode;
  /** Renders a section of another page, which does the scrolling. */
  isInline?: boolean;
  /** With `isInline`: set while the form in this section has unsaved changes, see `useUnsavedForm`. */
  unsavedHint?: string;
  children?: ReactNode;
}

/** The body of a page or, with `isInline`, a section of another page. */
export const Panel = ({ bar, isInline = false, unsavedHint, children }: PanelProps) => {
  const { rpx } = useResponsiveContext();
  const saveButton = useUnsavedForm(isInline ? unsavedHint : undefined);
  if (isInline)
    return (
      <View style={{ gap: rpx(12) }}>
        {children}
        {bar && <View ref={saveButton}>{bar}</View>}
      </View>
    );
  return (
    <PanelScrollViewProvider>
      <PanelScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ padding: rpx(16) }}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </PanelScrollView>
      {bar && <PanelBottomView style={{ paddingHorizontal: rpx(16) }}>{bar}</PanelBottomView>}
    </PanelScrollViewProvider>
  );
};
