import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';

/** How the pages of a flow's stack stand in its frame. A card's style is laid over the white one; any other option replaces the preset's. */
export const flowScreenOptions = ({ cardStyle, ...options }: StackNavigationOptions = {}) =>
  screenOptionsForLightMode({
    headerMode: 'screen',
    headerShadowVisible: false,
    cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    ...options,
    cardStyle: [{ backgroundColor: 'white' }, cardStyle],
  });
