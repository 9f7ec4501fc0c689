import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ResultRowsLoader } from '@/flows/search/cells/ResultRowsLoader';
import { useShowSearchResultsLayout } from './useShowSearchResultsLayout';

interface ShowListContentLoaderProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

export const ShowListContentLoader = ({ width, style }: ShowListContentLoaderProps) => {
  const { rpx } = useResponsiveContext();
  const picture = { width: rpx(70), height: rpx(85), radius: rpx(10) };
  return <ResultRowsLoader {...useShowSearchResultsLayout(width)} picture={picture} style={style} />;
};
