import { BackHandler } from 'react-native';

/**
 * Calls `answer` at each press of Back, unless a handler added later has returned true: the press was then handled.
 * Returns a function that removes the handler.
 */
export const onBack = (answer: () => boolean) => {
  const listening = BackHandler.addEventListener('hardwareBackPress', answer);
  return () => listening.remove();
};
