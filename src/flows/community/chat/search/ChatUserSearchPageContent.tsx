import { ActivityIndicator, FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigateToChat } from '@/appComponents/chat/useNavigateToChat';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { Typography } from '@/components/look/Typography';
import type { ChatUserSearchParams, SendMessageHandle } from '@/components/navigation/chatParams';
import { useLeaveThen } from '@/components/navigation/useLeaveThen';
import { WiredMobileSearchBar } from '@/components/search/WiredMobileSearchBar';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { Profile } from '@/domain/profile/Profile';
import { chatColors } from '@/flows/community/chat/chatColors';
import { SearchResultCell } from './SearchResultCell';
import { useAccountSearch } from './useAccountSearch';

const faint = 'rgba(255, 255, 255, 0.5)';

const EmptyView = ({ query }: { query: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text medium align="center" lineHeight={rpx(18)} color={faint} marginHorizontal={rpx(30)}>
      {query
        ? `No users found that matches your search query "${query}". Use a different keyword and try again. `
        : 'Type a search keyword to find users you are concern about'}
    </Typography.Text>
  );
};

/** Searches for a user to chat with. */
const ChatUserSearchPageContent = ({ onSelect, onLeaveMessage }: ChatUserSearchParams) => {
  const { rpx } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const { query$, settledQuery, accounts, isLoading, isRefreshing, error, fetchMore, refresh } =
    useAccountSearch();
  const navigateToChat = useNavigateToChat();
  const leaveThen = useLeaveThen();

  const choose = (account: Profile, handle: SendMessageHandle) => {
    if (!handle.hasRelation || handle.liveStream) handle.openChat();
    else leaveThen(() => onSelect?.(account, handle));
  };
  const leaveMessage = (userId: string) => leaveThen(() => (onLeaveMessage ?? navigateToChat)(userId));
  const withoutRows = isLoading ? <ActivityIndicator color="white" /> : <EmptyView query={settledQuery} />;

  return (
    <UserInterfaceIdiomProvider name="chat-search" userInterfaceStyle="dark">
      <View style={styles.page}>
        <View style={styles.column}>
          <PanelScrollViewProvider>
            <WiredMobileSearchBar
              query$={query$}
              instanceSearchEnabled
              closeButton
              autoFocus
              isLoading={Boolean(settledQuery) && isLoading && !isRefreshing}
              style={{
                paddingTop: insets.top + rpx(5),
                paddingBottom: rpx(5),
                paddingLeft: rpx(16),
                paddingRight: rpx(5),
              }}
            />
            {error !== undefined && <ListFailure onRetry={refresh} />}
            <FlatList
              data={accounts}
              keyExtractor={({ id }) => id}
              renderItem={({ item }) => (
                <SearchResultCell item={item} onPress={choose} onLeaveMessage={leaveMessage} />
              )}
              ListEmptyComponent={error ? null : <View style={styles.middle}>{withoutRows}</View>}
              onEndReached={fetchMore}
              refreshControl={
                <RefreshControl refreshing={isRefreshing} onRefresh={refresh} tintColor={faint} />
              }
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={{ flexGrow: 1, paddingBottom: insets.bottom + rpx(16) }}
            />
          </PanelScrollViewProvider>
        </View>
      </View>
    </UserInterfaceIdiomProvider>
  );
};
export default ChatUserSearchPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: chatColors.page },
  column: { flex: 1, width: '100%', maxWidth: 720 },
  middle: { flex: 1, justifyContent: 'center' },
});
