import { useWindowDimensions } from 'react-native';
import { useParentLayout } from './useParentLayout';

/** The room that a page has where it is shown: a card's or a panel's, else the whole window. */
export const useAdaptiveContainerSize = () => {
  const window = useWindowDimensions();
  const parent = useParentLayout();
  const { width, height } = parent?.width ? parent : window;
  return { width, height };
};
