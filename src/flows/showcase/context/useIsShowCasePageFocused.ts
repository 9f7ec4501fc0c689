import { useNavigationState } from '@react-navigation/native';
import type { RootStackParamList } from '@/components/navigation/routes';

/** A show page is open in the caller's stack, in front or not. */
export const useIsShowCasePageFocused = () =>
  useNavigationState<RootStackParamList, boolean>(({ routes }) =>
    routes.some(({ name }) => name === 'showcase'),
  );
