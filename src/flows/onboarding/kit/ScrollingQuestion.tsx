import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';

/** Shrinks if the page is too low for it, so that the buttons below stay in view, also above the keyboard. */
export const ScrollingQuestion = ({ children }: PropsWithChildren) => (
  <ScrollView
    style={{ flexGrow: 0, flexShrink: 1 }}
    alwaysBounceVertical={false}
    keyboardShouldPersistTaps="handled"
  >
    {children}
  </ScrollView>
);
