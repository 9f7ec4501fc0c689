import { useWindowDimensions } from 'react-native';
import { useParentLayout } from './useParentLayout';

/** The size that a page has: that of the card or panel around it, or else of the window. */
export const useAdaptiveContainerSize = () => {
  const window = useWindowDimensions();
  const parent = useParentLayout();
  const { width, height } = parent?.width ? parent : window;
  return { width, height };
};
