import { useNavigationState } from '@react-navigation/native';
import type { HomeTabParamList } from '@/components/navigation/routes';

/** Whether a tab of the main page is the chosen one. Pages over the main page make no difference. */
export const useIsMainTabItemFocused = (tab: keyof HomeTabParamList) =>
  useNavigationState(({ routes, index }) => routes[index]?.name === tab);
