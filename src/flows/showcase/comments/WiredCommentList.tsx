import { useEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { TinyButton } from '@/components/buttons/TinyButton';
import { ListFailure } from '@/components/lists/ListFailure';
import { useTheme } from '@/components/look/useTheme';
import { FadeTop } from '@/components/platform/FadeTop';
import { showInfo } from '@/domain/show/showInfo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { CommentList } from './CommentList';
import type { CommentListHandle } from './CommentListProps';
import { holdBack } from './holdBack';
import { useFilterBlock } from './useFilterBlock';
import { useRTMComments } from './useRTMComments';

interface ReadingPlace {
  /** Id of the newest comment to show while the viewer reads older ones: everything newer is held back. */
  anchorId?: string;
  /** True after a jump to a mention: the list then stays there until the viewer asks for the newest comments. */
  isAtMention?: boolean;
}

export const WiredCommentList = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { commentsCache } = useShowCaseContext();
  const { primaryDarkColor, primaryLightColor } = useTheme().colors;
  const storeSellerId = showInfo(useCurrentShow()).seller?.id;
  const userId = useCurrentUserId();
  const { data, hasMore, isInitializing, isLoadingMore, loadMore, retry } = useRTMComments();
  const comments = useFilterBlock(data);
  const [place, setPlace] = useState<ReadingPlace>({});
  const list = useRef<CommentListHandle>(null);

  const { shown, newCount, newMentions } = useMemo(
    () => holdBack(comments, place.anchorId, userId),
    [comments, place.anchorId, userId],
  );
  useEffect(() => {
    commentsCache.current = shown;
  }, [commentsCache, shown]);

  const onScrolledUpStateChanged = usePersistFn((isScrolledUp: boolean) => {
    if (isScrolledUp) setPlace({ ...place, anchorId: shown[0]?.id });
    else if (!place.isAtMention) setPlace({});
  });
  const showNewest = () => {
    AnalyticEvents.default.commentsNewMessageButtonPressed();
    setPlace({});
    list.current?.scrollToNewMessage();
  };
  const showNextMention = () => {
    setPlace({ anchorId: newMentions.at(-1)?.id, isAtMention: true });
    list.current?.scrollToNewMessage();
  };
  return (
    <View style={[styles.area, style]}>
      <FadeTop style={[styles.area, place.isAtMention && newCount > 0 && styles.aboveButtons]}>
        <CommentList
          ref={list}
          data={shown}
          hasMore={hasMore}
          isLoading={isInitializing || isLoadingMore}
          onLoadMore={loadMore}
          failure={retry && <ListFailure onRetry={retry} style={styles.failure} />}
          onScrolledUpStateChanged={onScrolledUpStateChanged}
          storeSellerId={storeSellerId}
        />
      </FadeTop>
      {newCount > 0 && (
        <View style={styles.buttons}>
          <TinyButton
            title={`New Messages (${newCount})`}
            backgroundColor={primaryDarkColor}
            onPress={showNewest}
          />
          {newMentions.length > 0 && (
            <TinyButton
              title={`New Mentions (${newMentions.length})`}
              backgroundColor={primaryLightColor}
              onPress={showNextMention}
            />
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  aboveButtons: { marginBottom: 30 },
  failure: { padding: 10, borderRadius: 16, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  buttons: { position: 'absolute', left: 0, bottom: 0, flexDirection: 'row', gap: 6 },
});
