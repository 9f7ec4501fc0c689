import type { StackNavigationOptions } from '@react-navigation/stack';
import { FontFamily } from '@/components/look/FontFamily';
import { backArrowAlone } from './backArrowAlone';
import { HeaderBackIcon } from './HeaderBackIcon';

/** The header of a white page. Options aren't merged: `headerStyle`, for example, replaces the whole preset style. */
export const screenOptionsForLightMode = (options?: StackNavigationOptions): StackNavigationOptions => ({
  ...backArrowAlone,
  headerTitleAlign: 'center',
  headerBackImage: () => <HeaderBackIcon fill="#000" />,
  headerTitleStyle: { fontFamily: FontFamily.SemiBold },
  headerShadowVisible: true,
  headerStyle: { elevation: 0, borderBottomWidth: 0 },
  cardStyle: { backgroundColor: '#ffffff' },
  ...options,
});
