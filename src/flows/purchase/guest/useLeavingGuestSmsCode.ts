import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useNavBack } from '@/components/navigation/useNavBack';

/** Whoever leaves the code page without a verified code has cancelled, once, by whatever way they went. */
export const useLeavingGuestSmsCode = (onCancel?: () => void) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const navBack = useNavBack();
  const isSettled = useRef(false);
  const settle = useCallback(() => {
    isSettled.current = true;
  }, []);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // By then the page is gone, or was held back.
        setTimeout(() => {
          if (isSettled.current || event.defaultPrevented) return;
          settle();
          onCancel?.();
        });
      }),
    [navigation, onCancel, settle],
  );
  const cancel = () => {
    settle();
    navBack();
    onCancel?.();
  };
  return { settle, cancel };
};
