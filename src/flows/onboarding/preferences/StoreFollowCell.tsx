import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { FollowButton } from '@/appComponents/follow/FollowButton';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { SelectSvg } from '@/components/forms/SelectSvg';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { testId } from '@/domain/basics/testId';
import type { RecommendedStore } from './useRecommendedStores';

interface StoreFollowCellProps<Store> {
  store: Store;
  selected?: boolean;
  onPress: (store: Store) => void;
  style?: StyleProp<ViewStyle>;
  /** Shown below the name: why the store is recommended. */
  reason?: ReactNode;
  /** Replaces the default follow button, which shows `selected`. */
  followButton?: ReactNode;
}

const showStateOf = ({ liveStream, upcomingShow }: RecommendedStore) => {
  if (liveStream) return 'live';
  return upcomingShow ? 'upcomingShow' : 'noShows';
};

export const StoreFollowCell = <Store extends RecommendedStore>({
  store,
  selected = false,
  onPress,
  style,
  reason,
  followButton,
}: StoreFollowCellProps<Store>) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const { name, bio, profile } = store;
  const card = {
    margin: rpx(5),
    padding: rpx(10),
    borderRadius: rpx(8),
    borderColor: selected ? primaryDarkColor : '#E8E8E8',
  };
  return (
    <TouchableOpacity accessible={false} focusable={false} onPress={() => onPress(store)} style={style}>
      <View style={[styles.card, card]}>
        <WiredAvatar
          avatar={profile?.avatar}
          size={70}
          type={showStateOf(store)}
          glow={{ shadowBlurRadius: rpx(20), shadowOpacity: 0.9 }}
          fallback={
            <DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(24), lineHeight: rpx(30) }} />
          }
        />
        <Typography.Text semiBold align="center" numberOfLines={1} mt={rpx(5)}>
          {name}
        </Typography.Text>
        {reason}
        <View style={[styles.bio, { height: rpx(42) }]}>
          <Typography.Text
            align="center"
            numberOfLines={3}
            size={rpx(10)}
            lineHeight={rpx(14)}
            color={Colors.Gray2}
          >
            {bio}
          </Typography.Text>
        </View>
        <View style={{ marginTop: rpx(5) }}>
          {followButton ?? (
            <FollowButton
              isFollowing={selected}
              onPress={async () => onPress(store)}
              textStyle={(isFollowing) => isFollowing && { color: Colors.Gray2 }}
              testID={testId('onboarding_follow_store_cell')}
            />
          )}
        </View>
        {selected && <SelectSvg width={rpx(22)} height={rpx(22)} style={styles.mark} />}
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    backgroundColor: 'white',
  },
  bio: { width: '100%' },
  mark: { position: 'absolute', top: 10, left: 10 },
});
