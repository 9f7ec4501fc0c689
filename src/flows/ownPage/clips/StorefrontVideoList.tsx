import { Platform } from 'react-native';
import { AnyVideoList, type AnyVideoListProps } from '@/appComponents/videoCards/AnyVideoList';
import { Typography } from '@/components/look/Typography';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { useRefreshOnClipsChanged } from './useRefreshOnClipsChanged';
import type { useSellerClipListCommonProps } from './useSellerClipListCommonProps';

interface StorefrontVideoListProps extends Omit<AnyVideoListProps, 'layoutMetrics' | 'listKey' | 'play'> {
  common: ReturnType<typeof useSellerClipListCommonProps>;
  /** Whether the list's segment is selected. */
  active: boolean;
}

export const StorefrontVideoList = ({
  common: { layoutMetrics, numberOfColumns, listKey, focused },
  active,
  ...list
}: StorefrontVideoListProps) => {
  useRefreshOnClipsChanged(list.pagination.refresh);
  useOnPageReturn(list.pagination.catchUp);
  return (
    <AnyVideoList
      layoutMetrics={layoutMetrics}
      numColumns={numberOfColumns}
      listKey={listKey}
      play={focused && active}
      showsVerticalScrollIndicator={Platform.OS === 'web'}
      ListEmptyComponent={
        <Typography.Text align="center" opacity={0.5} margin={24}>
          {"There's nothing here right now"}
        </Typography.Text>
      }
      {...list}
    />
  );
};
