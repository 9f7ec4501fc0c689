import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';

/** Options for a flow's pages. `cardStyle` is merged into the white one; any other option replaces the preset's. */
export const flowScreenOptions = ({ cardStyle, ...options }: StackNavigationOptions = {}) =>
  screenOptionsForLightMode({
    headerMode: 'screen',
    headerShadowVisible: false,
    cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    ...options,
    cardStyle: [{ backgroundColor: 'white' }, cardStyle],
  });
