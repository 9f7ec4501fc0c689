import { StackActions, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RouteName } from './routes';
import { useAppModalNavigation } from './useAppModalNavigation';

/**
 * Returns a function that replaces the calling page of the root stack, for work that may end late. The navigation's own
 * `replace` would replace the page in front, even if the calling page is covered or closed by then.
 */
export const useReplacePage = () => {
  const navigation = useAppModalNavigation();
  const { key: source } = useRoute();
  return useCallback(
    (name: RouteName, params: object) => {
      const { key: target, routes } = navigation.getState();
      if (routes.some(({ key }) => key === source))
        navigation.dispatch({ ...StackActions.replace(name, params), source, target });
    },
    [navigation, source],
  );
};
