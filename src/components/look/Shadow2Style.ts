import type { ViewStyle } from 'react-native';

/** Tighter than the first one: for active pills and small round buttons. */
export const Shadow2Style: ViewStyle = { boxShadow: '0px 2px 6px rgba(20, 12, 45, 0.2)' };
