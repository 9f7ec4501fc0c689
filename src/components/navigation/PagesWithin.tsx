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

/** These pages have no URLs. */
const noLinks = { options: undefined };

/**
 * A navigation container of its own inside a page. Its parent has to handle Back: React Navigation's usual container
 * would handle it automatically, even while another page covers it.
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
