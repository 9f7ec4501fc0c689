import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { keepSpareEntry } from './spareEntry';
import type { useOnBack as onPhones } from './useOnBack';

/** Of the page in front, the latest last. */
let answers: (() => boolean)[] = [];
const answerBack = () => answers.toReversed().some((answer) => answer());

export const useOnBack: typeof onPhones = (goBack) => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const answer = usePersistFn(() => goBack() !== false);
  useFocusEffect(
    useCallback(() => {
      answers = [...answers, answer];
      // Without a page beneath it, the page would not hear of the browser's Back.
      if (!navigation.canGoBack()) keepSpareEntry(answerBack);
      const stopListening = navigation.addListener('beforeRemove', (event) => {
        if (window.event?.type !== 'popstate' || answers.at(-1) !== answer) return;
        // Held back, the page stays, and the router sends the browser forward again.
        if (answerBack()) event.preventDefault();
      });
      return () => {
        stopListening();
        answers = answers.filter((other) => other !== answer);
      };
    }, [navigation, answer]),
  );
};
