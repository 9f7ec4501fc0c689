import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { HeaderBackIcon } from './HeaderBackIcon';
import { MultilineHeaderTitle } from './MultilineHeaderTitle';

/** White pages that slide in under one floating header, as the settings have them. */
export const useSettingsScreenOptions = (): StackNavigationOptions => {
  const { rpx } = useResponsiveContext();
  return {
    headerMode: 'float',
    // Some pages bring a title style of their own; the size is the same on all.
    headerTitle: ({ style, ...title }) => (
      <MultilineHeaderTitle {...title} style={[style, { fontSize: rpx(14) }]} />
    ),
    headerTitleAlign: 'center',
    headerTitleStyle: { fontFamily: FontFamily.SemiBold },
    headerStyle: { borderBottomWidth: 0 },
    headerBackTitle: ' ',
    headerBackImage: () => <HeaderBackIcon fill="#000" />,
    cardStyle: { backgroundColor: 'white' },
    cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
  };
};
