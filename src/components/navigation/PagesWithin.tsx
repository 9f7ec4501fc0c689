import {
  BaseNavigationContainer,
  DefaultTheme,
  LinkingContext,
  type NavigationContainerProps,
  type NavigationContainerRefWithCurrent,
  NavigationIndependentTree,
  type ParamListBase,
} from '@react-navigation/native';
import { RootNavigationContext, useRootNavigation } from './useRootNavigation';

interface PagesWithinProps<Params extends object> extends NavigationContainerProps {
  ref: NavigationContainerRefWithCurrent<Params>;
}

/** These pages have no addresses. */
const noLinks = { options: undefined };

/**
 * Holds a stack of its own within a page. Whoever shows it also answers Back: the usual container would do so by
 * itself, even from beneath another page.
 */
export const PagesWithin = <Params extends object>({
  ref,
  theme = DefaultTheme,
  ...container
}: PagesWithinProps<Params>) => (
  <RootNavigationContext value={useRootNavigation()}>
    <NavigationIndependentTree>
      <LinkingContext value={noLinks}>
        <BaseNavigationContainer
          ref={ref as NavigationContainerRefWithCurrent<ParamListBase>}
          theme={theme}
          {...container}
        />
      </LinkingContext>
    </NavigationIndependentTree>
  </RootNavigationContext>
);
