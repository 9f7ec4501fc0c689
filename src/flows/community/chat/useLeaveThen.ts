import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Closes the calling page or sheet, and acts once it has gone from the screen.
 * Its unmounting tells that: a navigator without animation never says "transitionEnd".
 */
export const useLeaveThen = () => {
  const navigation = useNavigation();
  const next = useRef<() => void>(undefined);
  useEffect(() => () => next.current?.(), []);
  return (act: () => void) => {
    if (next.current) return;
    next.current = act;
    navigation.goBack();
  };
};
