/*
 * Draws the placeholder for products shown as a list, by passing the measurements of the product
 * layout to the shared row loader.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ResultRowsLoader } from '@/flows/search/cells/ResultRowsLoader';
import { useProductSearchResultsLayout } from './useProductSearchResultsLayout';

interface ProductListContentLoaderProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

export const ProductListContentLoader = ({ width, style }: ProductListContentLoaderProps) => {
  // The remaining measurements supply the cell size, corner radius and margin that the rows need.
  const { imageSize, ...rows } = useProductSearchResultsLayout(width);
  const picture = { width: imageSize, height: imageSize, radius: 8 };
  return <ResultRowsLoader {...rows} picture={picture} style={style} />;
};
