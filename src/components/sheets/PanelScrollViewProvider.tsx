import { type ReactNode, useContext, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { type UnsavedForm, UnsavedFormsContext } from '@/components/forms/unsavedForms';
import { useStableRef } from '@/services/observables/useStableRef';
import { SheetDragContext } from './SheetDragContext';
import { useKeyboardOverlap } from './useKeyboardOverlap';

/** The frame of a page made of a `PanelScrollView` and a `PanelBottomView`: it ends above the keyboard. */
export const PanelScrollViewProvider = ({ children }: { children?: ReactNode }) => {
  const frame = useRef<View>(null);
  const keyboard = useKeyboardOverlap(frame, useContext(SheetDragContext)?.hiddenHeight ?? 0);
  const { top, bottom, left, right } = useSafeAreaInsets();
  const insets = useMemo(
    () => ({ top, bottom: keyboard ? 0 : bottom, left, right }),
    [top, bottom, left, right, keyboard],
  );
  const unsavedForms = useStableRef(() => new Set<UnsavedForm>());
  return (
    <View ref={frame} style={{ flex: 1, paddingBottom: keyboard }}>
      <SafeAreaInsetsContext.Provider value={insets}>
        <UnsavedFormsContext value={unsavedForms}>{children}</UnsavedFormsContext>
      </SafeAreaInsetsContext.Provider>
    </View>
  );
};
