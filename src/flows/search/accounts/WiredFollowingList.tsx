import { Suspense } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { kSimulateContentLoader } from '@/components/lists/kSimulateContentLoader';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { DecoratedHorizontalFlatList } from '@/flows/search/cells/DecoratedHorizontalFlatList';
import { WiredDecoratedUserCell } from '@/flows/search/cells/WiredDecoratedUserCell';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { errorMessage } from '@/services/errors/errorMessage';
import { FollowingsListContentLoader } from './FollowingsListContentLoader';
import { useFollowingUserSearchResults } from './useFollowingUserSearchResults';
import { useFollowingUsersLayout } from './useFollowingUsersLayout';

const Cell = ({ user, avatarSize }: { user: Profile; avatarSize: number }) => {
  const openShow = useCommonAPI().useOpenShow();
  const openUserProfile = useOpenUserProfile();
  const open = (show: CurrentShow | undefined) => {
    AnalyticEvents.default.socialFollowingUserPressed({ scene: 'account_search' });
    if (show) openShow(show);
    else void openUserProfile({ profile: user });
  };
  return (
    <WiredDecoratedUserCell profile={user}>
      {({ show, avatarType }) => (
        <TouchableOpacity
          accessibilityRole="link"
          aria-label={screenNameOrNicknameWithInitial(user, { preferUsername: true })}
          onPress={() => open(show)}
        >
          <WiredAvatar
            // The ring of a live seller adds a point on each side.
            size={avatarType === 'live' ? avatarSize - 2 : avatarSize}
            type={avatarType}
            avatar={user.avatar}
            fallback={<DefaultAvatar profile={user} textStyle={{ fontSize: 16 }} />}
          />
        </TouchableOpacity>
      )}
    </WiredDecoratedUserCell>
  );
};

/** The users whom the signed-in user follows. A press opens their live or next show, or else their profile. */
export const WiredFollowingList = () => {
  const { rpx } = useResponsiveContext();
  const { width = 0 } = useParentLayout() ?? {};
  const { avatarSize, margin } = useFollowingUsersLayout(width);
  const { data, isInitializing, isLoadingMore, error, loadMore } = useFollowingUserSearchResults();

  if (kSimulateContentLoader || ((isInitializing || isLoadingMore) && !error && !data.length))
    return (
      <View style={{ height: avatarSize }}>
        <FollowingsListContentLoader width={width} />
      </View>
    );
  if (error)
    return (
      <Typography.Text semiBold marginHorizontal={rpx(15)} size={rpx(12)} color={Colors.Red}>
        {`An error occurred while making the request: ${errorMessage(error)}`}
      </Typography.Text>
    );
  if (!data.length)
    return (
      <Typography.Text
        semiBold
        marginHorizontal={rpx(10)}
        size={rpx(10)}
        lineHeight={rpx(18)}
        color={Colors.Gray7}
      >
        {"You're not following any users right now. "}
      </Typography.Text>
    );
  return (
    <DecoratedHorizontalFlatList
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <View style={[styles.cell, { width: avatarSize, height: avatarSize, marginRight: margin }]}>
          <Suspense>
            <Cell user={item} avatarSize={avatarSize} />
          </Suspense>
        </View>
      )}
      onEndReached={loadMore}
      onEndReachedThreshold={0.2}
      style={{ height: avatarSize, marginHorizontal: rpx(15) }}
    />
  );
};

const styles = StyleSheet.create({ cell: { overflow: 'hidden' } });
