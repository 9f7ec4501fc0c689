import type { ViewStyle } from 'react-native';

/** The shadow of cards and floating panels. Dark cards don't need it. */
export const Shadow1Style: ViewStyle = { boxShadow: '0px 6px 20px rgba(20, 12, 45, 0.12)' };
