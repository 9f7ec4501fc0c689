import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useLayoutEffect } from 'react';
import { answerBack, movesBrowser, setRootOfPages } from './onBack.web';
import { useRootNavigation } from './useRootNavigation';

/** Before the browser's Back takes the page away, it asks what stands over it. */
export const useBrowserBack = () => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const root = useRootNavigation();
  // A layout effect comes before what the page itself has to say about being left.
  useLayoutEffect(() => {
    setRootOfPages(root);
    return navigation.addListener('beforeRemove', (event) => {
      // A page of a show's sheet goes by an answer to the same press, never by the browser.
      if (window.event?.type !== 'popstate' || !movesBrowser(navigation)) return;
      // Held back, the page stays, and the router sends the browser forward again.
      if (answerBack()) event.preventDefault();
    });
  }, [navigation, root]);
};
