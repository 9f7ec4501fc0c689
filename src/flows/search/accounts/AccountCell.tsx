import { type ComponentType, memo, Suspense } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { SellerBadge } from '@/appComponents/badges/SellerBadge';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { WiredFollowButton } from '@/appComponents/follow/WiredFollowButton';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { kShadowStyle } from '@/components/lists/kShadowStyle';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { GradientCellContentContainer } from '@/flows/search/cells/GradientCellContentContainer';
import {
  type DecoratedUserCellProps,
  WiredDecoratedUserCell,
} from '@/flows/search/cells/WiredDecoratedUserCell';
import { AvatarOfFoundUser } from './AvatarOfFoundUser';

interface AccountCellProps {
  profile: Profile;
  avatarSize: number;
  style?: StyleProp<ViewStyle>;
  DecoratedUserCell?: ComponentType<DecoratedUserCellProps>;
}

/** A seller in the search results. */
export const AccountCell = memo(
  ({ profile: found, avatarSize, style, DecoratedUserCell = WiredDecoratedUserCell }: AccountCellProps) => {
    const { rpx } = useResponsiveContext();
    const isDarkMode = useIsDarkMode();
    const openUserProfile = useOpenUserProfile();
    const button = { height: rpx(24), minHeight: rpx(24), maxHeight: rpx(24), borderRadius: rpx(12) };
    return (
      <View style={[kShadowStyle, style]}>
        <GradientCellContentContainer
          style={styles.fill}
          contentContainerStyle={[styles.fill, { paddingHorizontal: rpx(10) }]}
        >
          <Suspense>
            <DecoratedUserCell profile={found}>
              {({ show, profile, store }) => {
                const bio = store?.bio || profile?.bio;
                return (
                  <TouchableOpacity
                    accessibilityRole="link"
                    aria-label={profile && screenNameOrNicknameWithInitial(profile)}
                    activeOpacity={0.85}
                    disabled={!profile}
                    onPress={() => openUserProfile({ profile, scene: 'account_search_result' })}
                    style={[styles.row, styles.fill]}
                  >
                    <AvatarOfFoundUser
                      uid={found.id}
                      profile={profile}
                      show={show}
                      size={avatarSize}
                      badgeStyle={styles.badge}
                    />
                    <View style={[styles.fill, { marginHorizontal: rpx(10) }]}>
                      <View style={[styles.row, { height: rpx(24) }]}>
                        {profile && (
                          <>
                            <Typography.Text
                              bold
                              numberOfLines={1}
                              size={rpx(12)}
                              lineHeight={rpx(24)}
                              style={styles.name}
                            >
                              {screenNameOrNicknameWithInitial(profile)}
                            </Typography.Text>
                            <SellerBadge
                              profile={profile}
                              style={{ color: Colors.Tiel, marginLeft: rpx(4) }}
                            />
                          </>
                        )}
                      </View>
                      {!!bio && (
                        <Typography.Text
                          medium
                          numberOfLines={3}
                          size={rpx(10)}
                          lineHeight={rpx(14)}
                          color={isDarkMode ? 'rgba(255, 255, 255, 0.6)' : '#595959'}
                        >
                          {bio}
                        </Typography.Text>
                      )}
                    </View>
                    {profile && (
                      <WiredFollowButton
                        user={profile}
                        scene="account_search"
                        style={[styles.button, button, { minWidth: rpx(60), paddingHorizontal: rpx(10) }]}
                      />
                    )}
                  </TouchableOpacity>
                );
              }}
            </DecoratedUserCell>
          </Suspense>
        </GradientCellContentContainer>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  badge: { top: -5 },
  button: { flexGrow: 0, flexShrink: 0, paddingVertical: 0 },
});
