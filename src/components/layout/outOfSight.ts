import type { ViewStyle } from 'react-native';

/** For an element that is out of view but still rendered: in browsers, Tab then skips it. */
export const outOfSight: ViewStyle = {};
