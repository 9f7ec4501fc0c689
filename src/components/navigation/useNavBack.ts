import {
  CommonActions,
  NavigationContainerRefContext,
  type NavigationState,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { use, useCallback } from 'react';
import { useHasGone } from '@/services/async/useHasGone';

/** The stacks and tabs around a page, the outermost first, each with the place in it that leads to the page. */
const wayTo = (page: string, stack: NavigationState): { stack: NavigationState; place: number }[] => {
  for (const [place, { key, state }] of stack.routes.entries()) {
    const further = state && key !== page ? wayTo(page, state as NavigationState) : [];
    if (key === page || further.length) return [{ stack, place }, ...further];
  }
  return [];
};

/** What takes a page from beneath those that were opened over it. The first page of a flow takes the flow along. */
const removalOf = (page: string, root: NavigationState) => {
  const way = wayTo(page, root);
  const found = way.findLast(({ stack, place }) => stack.type === 'stack' && place > 0);
  if (found) {
    const { stack, place } = found;
    return { ...StackActions.pop(), source: stack.routes[place]?.key, target: stack.key };
  }
  // The first page of all can't be popped.
  const { routes, index, key: target } = root;
  return way.length && index > 0
    ? { ...CommonActions.reset({ ...root, routes: routes.slice(1), index: index - 1 }), target }
    : undefined;
};

/**
 * Closes the calling page and no other: a request may end when the page lies beneath others, or is gone.
 * On the first screen of a show's action sheet this closes the sheet.
 */
export const useNavBack = () => {
  const navigation = useNavigation();
  const container = use(NavigationContainerRefContext);
  const page = useRoute().key;
  /** The stack of a closed sheet still names its pages. */
  const hasGone = useHasGone();
  return useCallback(() => {
    if (hasGone.current) return;
    if (navigation.isFocused()) return navigation.dispatch(StackActions.pop());
    const root = container?.getRootState();
    const removal = root && removalOf(page, root);
    if (removal) navigation.dispatch(removal);
  }, [navigation, container, page, hasGone]);
};
