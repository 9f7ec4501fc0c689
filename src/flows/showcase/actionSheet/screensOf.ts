import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

/** The sheet's current screens, whether rendered yet or not. */
export const screensOf = ({ current }: NavigationContainerRefWithCurrent<ShowCaseActionParamList>) => {
  const { routes = [] } = current?.getRootState() ?? {};
  return routes.map(({ name }) => name) as SheetScreens;
};
