import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { useOnBack as onPhones } from './useOnBack';

/** Of all pages, the latest last. */
let answers: (() => boolean)[] = [];

export const useOnBack: typeof onPhones = (goBack) => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const answer = usePersistFn(() => goBack() !== false);
  useFocusEffect(
    useCallback(() => {
      answers = [...answers, answer];
      const stopListening = navigation.addListener('beforeRemove', (event) => {
        // Held back, the page stays, and the router sends the browser forward again.
        if (window.event?.type !== 'popstate' || answers.at(-1) !== answer) return;
        if (answers.toReversed().some((ask) => ask())) event.preventDefault();
      });
      return () => {
        stopListening();
        answers = answers.filter((other) => other !== answer);
      };
    }, [navigation, answer]),
  );
};
