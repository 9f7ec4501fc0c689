import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

/** What stands in the sheet now, whether it is drawn already or not. */
export const screensOf = ({ current }: NavigationContainerRefWithCurrent<ShowCaseActionParamList>) => {
  const { routes = [] } = current?.getRootState() ?? {};
  return routes.map(({ name }) => name) as SheetScreens;
};
