import type { StackNavigationOptions } from '@react-navigation/stack';
import { FontFamily } from '@/components/look/FontFamily';
import { backArrowAlone } from './backArrowAlone';
import { HeaderBackIcon } from './HeaderBackIcon';

/** The header of a white page. A given option replaces the whole record of the preset. */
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
