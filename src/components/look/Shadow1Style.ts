import type { ViewStyle } from 'react-native';

/** Lifts cards and floating panels; dark cards do without it. */
export const Shadow1Style: ViewStyle = { boxShadow: '0px 6px 20px rgba(20, 12, 45, 0.12)' };
