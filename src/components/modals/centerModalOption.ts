import type { StackNavigationOptions } from '@react-navigation/stack';

/** Shows a page over the one before, which stays visible. The page renders its own backdrop, card and animation. */
export const centerModalOption: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: true,
  cardStyle: { backgroundColor: 'transparent' },
  animation: 'none',
  headerShown: false,
};
