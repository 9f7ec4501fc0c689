import type { ViewStyle } from 'react-native';

/** For what keeps its place but can't be seen: in a browser the keyboard skips it then. */
export const outOfSight: ViewStyle = {};
