import { useSyncExternalStore } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** The rule's answer for the window; the component redraws only when the answer changes. */
export const useWindowRule = <T extends string | number | boolean>(rule: (window: ScaledSize) => T): T =>
  useSyncExternalStore(subscribe, () => rule(Dimensions.get('window')));
