/*
 * Shows a popup of users above the comment input while a mention is being typed. The comment text
 * from the show's context runs through suggestMentions, which combines recently mentioned users,
 * authors in the comment cache and a server search. The resulting list is drawn in reverse, and a
 * pick goes to the handler from usePickMention. An empty list means that the popup is closed.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { showInfo } from '@/domain/show/showInfo';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { MentionCell } from './MentionCell';
import type { MentionSuggestion } from './MentionSuggestion';
import { recentMentions$ } from './recentMentions$';
import { suggestMentions } from './suggestMentions';
import { useFetchQueryUser } from './useFetchQueryUser';
import { usePickMention } from './usePickMention';
import { useSuggestionKeys } from './useSuggestionKeys';

/**
 * Counts entries of the cache before other kinds are filtered out, so 20 entries with 5 that are
 * not comments yield 15 authors.
 */
const NEWEST_COMMENTS = 20;
/** With more suggestions than this, the list scrolls. */
const MOST_AT_ONCE = 5;

const useSuggestions = () => {
  const { commentText$, commentsCache } = useShowCaseContext();
  const liveStreamId = showInfo(useCurrentShow()).activeLiveStreamId;
  const fetchQueryUser = useFetchQueryUser();
  // Read from the cache when called, not on render. An author with several comments appears
  // several times here; suggestMentions removes the repeats.
  const authors = () =>
    commentsCache.current.slice(0, NEWEST_COMMENTS).flatMap((snapshot): MentionSuggestion[] => {
      const comment = snapshot.data();
      // An empty array makes flatMap drop the entry.
      if (comment.type !== 'comment') return [];
      const { username, firstName, lastName, avatar } = comment.profile ?? {};
      const { userId } = comment;
      return [{ userId, username, firstName, lastName, avatar, mentionType: 'recentlyMentioned' }];
    });
  // The live stream's id is a dependency because the search closes over it.
  return useLocalObservable(
    () =>
      suggestMentions({
        text$: commentText$,
        // The stored value is null after a logout, and the pipeline needs an array.
        recent: () => recentMentions$.value ?? [],
        authors,
        search: (query) => fetchQueryUser(query, liveStreamId),
      }),
    [liveStreamId],
    [],
  );
};

/** Suggests users while a mention is being written. The likeliest is at the bottom, next to the text. */
export const CommentMentionAutoComplete = () => {
  const { rpx } = useResponsiveContext();
  const suggestions = useSuggestions();
  const pick = usePickMention();
  const list = useRef<ScrollView>(null);
  const container = useRef<View>(null);
  // A boolean rather than the list, so going from three suggestions to one does not log the popup
  // as opened again. Closing and reopening it does.
  const isOpen = suggestions.length > 0;
  useSuggestionKeys(container, useShowCaseContext().commentInput, isOpen);
  useEffect(() => {
    if (isOpen) AnalyticEvents.default.commentsMentionPopupOpened();
  }, [isOpen]);

  // The return must stay below the hooks, which have to run in the same order whether or not the
  // popup is open.
  if (!isOpen) return null;
  // Suggestions [ann, andy] put andy on top and ann at the bottom. Since map has made a new array,
  // reversing it leaves the suggestions themselves untouched. A scrolling list is therefore moved
  // to its end whenever its content changes size.
  const rows = suggestions
    .map((mention) => <MentionCell key={mention.userId} mention={mention} onSelect={pick} />)
    .reverse();
  return (
    <View ref={container} style={[styles.container, { bottom: rpx(10), borderRadius: rpx(20) }]}>
      {suggestions.length > MOST_AT_ONCE ? (
        <ScrollView
          ref={list}
          keyboardShouldPersistTaps="always"
          onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
          style={{ height: rpx(220) }}
          contentContainerStyle={{ paddingBottom: rpx(3) }}
        >
          {rows}
        </ScrollView>
      ) : (
        rows
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    position: 'absolute',
    left: 0,
    width: '100%',
    overflow: 'hidden',
    backgroundColor: Colors.Black,
  },
});
