import { useNavigationState } from '@react-navigation/native';
import type { HomeTabParamList } from '@/components/navigation/routes';

/** Whether a tab of the main page is selected, even if another page covers the main page. */
export const useIsMainTabItemFocused = (tab: keyof HomeTabParamList) =>
  useNavigationState(({ routes, index }) => routes[index]?.name === tab);
