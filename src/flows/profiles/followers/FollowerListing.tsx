import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import type { BehaviorSubject } from 'rxjs';
import { FollowerListFooter, type FollowerListFooterProps } from '@/appComponents/follow/FollowerListFooter';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { SearchBar } from '@/components/search/SearchBar';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { UserCell } from './UserCell';

interface FollowerListingProps extends FollowerListFooterProps {
  searchText: BehaviorSubject<string>;
}

const Separator = () => <View style={styles.separator} />;

/** A list of users, to search, visit and follow. */
export const FollowerListing = ({ searchText, ...list }: FollowerListingProps) => {
  const { rpx } = useResponsiveContext();
  const { data, isInitializing, loadMore } = list.followersPagination;
  return (
    <View style={styles.page}>
      <SearchBar text={searchText} hideIcon style={{ margin: rpx(16), marginTop: rpx(8) }} />
      <FlatList
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <UserCell user={item} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          isInitializing ? <ActivityIndicator aria-label="Loading" style={{ margin: rpx(16) }} /> : null
        }
        ListFooterComponent={<FollowerListFooter {...list} />}
        // The error footer moves the end of the list, which would trigger one request after the other.
        onEndReached={data.length && !list.error ? loadMore : undefined}
        onEndReachedThreshold={0.3}
        keyboardShouldPersistTaps="handled"
        renderScrollComponent={(props) => <PanelScrollView {...props} />}
        style={styles.page}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.Gray4 },
});
