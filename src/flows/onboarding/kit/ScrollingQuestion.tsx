import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';
import { useIsKeyboardShown } from '@/components/platform/useIsKeyboardShown';

/** Gives way while a small phone's keyboard is up, so that the ways on stay above it. */
export const ScrollingQuestion = ({ children }: PropsWithChildren) => (
  <ScrollView
    style={{ flexGrow: 0, flexShrink: useIsKeyboardShown() ? 1 : 0 }}
    alwaysBounceVertical={false}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </ScrollView>
);
