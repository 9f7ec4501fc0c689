import type { StackNavigationOptions } from '@react-navigation/stack';
import { HeaderBackIcon } from './HeaderBackIcon';

/** The header of a black page. Options aren't merged: `headerStyle`, for example, replaces the whole preset style. */
export const screenOptionsForDarkMode = (options?: StackNavigationOptions): StackNavigationOptions => ({
  headerBackImage: () => <HeaderBackIcon fill="#fff" />,
  headerTitleStyle: { color: '#fff' },
  headerShadowVisible: false,
  headerStyle: { backgroundColor: '#000' },
  cardStyle: { backgroundColor: '#000' },
  ...options,
});
