import { type ComponentType, memo, Suspense } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { WiredFollowButton } from '@/appComponents/follow/WiredFollowButton';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { kShadowStyle } from '@/components/lists/kShadowStyle';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { GradientCellContentContainer } from '@/flows/search/cells/GradientCellContentContainer';
import {
  type DecoratedUserCellProps,
  WiredDecoratedUserCell,
} from '@/flows/search/cells/WiredDecoratedUserCell';
import { AvatarOfFoundUser } from './AvatarOfFoundUser';

interface FeaturedStoreCellProps {
  /** The seller's profile, as it was when the store was featured. */
  profile: Profile;
  style?: StyleProp<ViewStyle>;
  DecoratedUserCell?: ComponentType<DecoratedUserCellProps>;
}

export const FeaturedStoreCell = memo(
  ({ profile: featured, style, DecoratedUserCell = WiredDecoratedUserCell }: FeaturedStoreCellProps) => {
    const { rpx } = useResponsiveContext();
    const isDarkMode = useIsDarkMode();
    const openUserProfile = useOpenUserProfile();
    return (
      <TouchableOpacity
        accessibilityRole="link"
        aria-label={screenNameOrNicknameWithInitial(featured)}
        activeOpacity={0.85}
        onPress={() => openUserProfile({ profile: featured })}
        style={[kShadowStyle, style]}
      >
        <GradientCellContentContainer style={styles.fill} contentContainerStyle={styles.fill}>
          <Suspense>
            <DecoratedUserCell profile={featured}>
              {({ show, profile, store }) => (
                <View style={styles.column}>
                  <View style={{ marginTop: rpx(15) }}>
                    <AvatarOfFoundUser uid={featured.id} profile={profile} show={show} size={rpx(70)} />
                  </View>
                  <Typography.Text
                    bold
                    numberOfLines={1}
                    ellipsizeMode="middle"
                    align="center"
                    alignSelf="stretch"
                    mt={rpx(10)}
                    marginHorizontal={rpx(10)}
                    size={rpx(14)}
                    lineHeight={rpx(22)}
                  >
                    {profile && screenNameOrNicknameWithInitial(profile)}
                  </Typography.Text>
                  <View
                    style={[styles.bio, { height: rpx(66), marginTop: rpx(5), marginHorizontal: rpx(10) }]}
                  >
                    <Typography.Text
                      medium
                      numberOfLines={4}
                      align="center"
                      size={rpx(10)}
                      lineHeight={rpx(14)}
                      color={isDarkMode ? 'rgba(255, 255, 255, 0.6)' : '#595959'}
                      style={{ minHeight: rpx(42) }}
                    >
                      {store?.bio || profile?.bio}
                    </Typography.Text>
                  </View>
                  {profile && (
                    <View style={[styles.button, { bottom: rpx(20) }]}>
                      <WiredFollowButton user={profile} scene="account_search_featured_store" />
                    </View>
                  )}
                </View>
              )}
            </DecoratedUserCell>
          </Suspense>
        </GradientCellContentContainer>
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flex: 1, alignItems: 'center' },
  bio: { alignSelf: 'stretch' },
  button: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
