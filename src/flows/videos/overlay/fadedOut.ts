import type { ViewStyle } from 'react-native';

/** Empty on phones. On the web it hides the buttons of other videos, because tabbing to them would scroll there. */
export const fadedOut: ViewStyle = {};
