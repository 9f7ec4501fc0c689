import { memo } from 'react';
import { ActivityIndicator, type StyleProp, type TextStyle, View, type ViewProps } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { InfiniteListStatus } from '@/services/paging/useInfiniteList';
import { ListFailure } from './ListFailure';

interface InfiniteListFooterProps extends ViewProps {
  status: Pick<InfiniteListStatus, 'error' | 'isLoading' | 'isRefreshing' | 'hasMore' | 'loadedDataLength'>;
  noMoreText?: string;
  emptyText?: string;
  textStyle?: StyleProp<TextStyle>;
  onRecoverFromError?: () => void;
}

/** The end of a paged list: an error with a retry button, a spinner, or a text that there is no more. */
export const InfiniteListFooter = memo(
  ({
    status,
    noMoreText = 'No more data.',
    emptyText = 'No data.',
    textStyle,
    onRecoverFromError,
    style,
    ...container
  }: InfiniteListFooterProps) => {
    const { rpx } = useResponsiveContext();
    const text = { align: 'center', size: rpx(12), lineHeight: rpx(18) } as const;
    if (status.error)
      return <ListFailure {...container} style={style} textStyle={textStyle} onRetry={onRecoverFromError} />;
    if (status.isLoading && !status.isRefreshing)
      return <ActivityIndicator aria-label="Loading" style={{ margin: rpx(8) }} />;
    if (status.hasMore) return null;
    return (
      <View {...container} style={[{ margin: rpx(10) }, style]}>
        <Typography.Text {...text} mt={rpx(20)} color={Colors.Gray3} style={textStyle}>
          {status.loadedDataLength ? noMoreText : emptyText}
        </Typography.Text>
      </View>
    );
  },
);
