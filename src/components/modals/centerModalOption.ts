import type { StackNavigationOptions } from '@react-navigation/stack';

/** Over the page before it, which stays in view. The page draws its backdrop, its card and its motion itself. */
export const centerModalOption: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardOverlayEnabled: true,
  cardStyle: { backgroundColor: 'transparent' },
  animation: 'none',
  headerShown: false,
};
