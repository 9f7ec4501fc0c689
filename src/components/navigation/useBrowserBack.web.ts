import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useLayoutEffect } from 'react';
import { handleBack, movesBrowser, setRootOfPages } from './onBack.web';
import { useRootNavigation } from './useRootNavigation';

/** Calls the `useOnBack` handlers before the browser's Back removes the page. */
export const useBrowserBack = () => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const root = useRootNavigation();
  // A layout effect, so that this listener runs before the page's own ones.
  useLayoutEffect(() => {
    setRootOfPages(root);
    return navigation.addListener('beforeRemove', (event) => {
      // A page in a show's sheet is closed by a handler of the same press, never by the browser.
      if (window.event?.type !== 'popstate' || !movesBrowser(navigation)) return;
      // The page then stays, and the router sends the browser forward again.
      if (handleBack()) event.preventDefault();
    });
  }, [navigation, root]);
};
