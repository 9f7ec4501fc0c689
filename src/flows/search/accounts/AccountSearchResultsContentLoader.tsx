import type { StyleProp, ViewStyle } from 'react-native';
import { ResultRowsLoader } from '@/flows/search/cells/ResultRowsLoader';
import { useAccountSearchResultsLayout } from './useAccountSearchResultsLayout';

interface AccountSearchResultsContentLoaderProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

export const AccountSearchResultsContentLoader = ({
  width,
  style,
}: AccountSearchResultsContentLoaderProps) => {
  const { avatarSize, ...rows } = useAccountSearchResultsLayout(width);
  const picture = { width: avatarSize, height: avatarSize, radius: avatarSize / 2 };
  return <ResultRowsLoader {...rows} picture={picture} style={style} />;
};
