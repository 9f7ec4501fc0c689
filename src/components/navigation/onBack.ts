import { BackHandler } from 'react-native';

/**
 * Calls `handler` at each press of Back, unless a handler added later has returned true: the press was then handled.
 * Returns a function that removes the handler.
 */
export const onBack = (handler: () => boolean) => {
  const listening = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => listening.remove();
};
