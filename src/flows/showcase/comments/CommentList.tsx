import { useImperativeHandle, useRef } from 'react';
import { ActivityIndicator, FlatList } from 'react-native';
import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { type CommentListProps, SCROLLED_UP } from './CommentListProps';
import { CommentRow } from './CommentRow';

const idOf = ({ id }: CommentSnapshot) => id;

export const CommentList = ({
  ref,
  data,
  hasMore,
  isLoading,
  onLoadMore,
  failure,
  onScrolledUpStateChanged,
  storeSellerId,
}: CommentListProps) => {
  const { rpx } = useResponsiveContext();
  const list = useRef<FlatList<CommentSnapshot>>(null);
  const wasScrolledUp = useRef(false);
  useImperativeHandle(ref, () => ({
    scrollToNewMessage: () => list.current?.scrollToOffset({ offset: 0 }),
  }));
  const spinner =
    isLoading || hasMore ? <ActivityIndicator color={Colors.White} style={{ margin: rpx(20) }} /> : null;
  return (
    <FlatList
      ref={list}
      inverted
      data={data}
      keyExtractor={idOf}
      renderItem={({ item }) => <CommentRow comment={item} storeSellerId={storeSellerId} />}
      windowSize={11}
      showsVerticalScrollIndicator={false}
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      // The failure's footer changes the list's length, which would call `onEndReached` again and again.
      onEndReached={failure ? undefined : onLoadMore}
      onScroll={({ nativeEvent }) => {
        const isScrolledUp = nativeEvent.contentOffset.y > SCROLLED_UP;
        if (isScrolledUp === wasScrolledUp.current) return;
        wasScrolledUp.current = isScrolledUp;
        onScrolledUpStateChanged(isScrolledUp);
      }}
      ListFooterComponent={failure ?? spinner}
    />
  );
};
