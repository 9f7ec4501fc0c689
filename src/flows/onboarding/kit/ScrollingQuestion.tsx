import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { useIsKeyboardShown } from '@/components/platform/useIsKeyboardShown';

/** Shrinks while the keyboard is open, so that the buttons below stay above it on small phones too. */
export const ScrollingQuestion = ({ children }: PropsWithChildren) => (
  <ScrollView
    style={{ flexGrow: 0, flexShrink: useIsKeyboardShown() ? 1 : 0 }}
    alwaysBounceVertical={false}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </ScrollView>
);
