import type { ViewStyle } from 'react-native';

/** Smaller than `Shadow1Style`: for active pills and small round buttons. */
export const Shadow2Style: ViewStyle = { boxShadow: '0px 2px 6px rgba(20, 12, 45, 0.2)' };
