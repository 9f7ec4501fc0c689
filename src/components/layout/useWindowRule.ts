import { useSyncExternalStore } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** Applies a rule to the size of the window. The component re-renders only when the result changes. */
export const useWindowRule = <T extends string | number | boolean>(rule: (window: ScaledSize) => T): T =>
  useSyncExternalStore(subscribe, () => rule(Dimensions.get('window')));
