import { View } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useStoreCategories } from '@/appComponents/storeStats/useStoreCategories';
import { WiredStoreStatsInfo } from '@/appComponents/storeStats/WiredStoreStatsInfo';
import { kHashtagsDeprecated } from '@/components/layout/kHashtagsDeprecated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import { Typography } from '@/components/look/Typography';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { useUserBadges } from '@/flows/badges/useUserBadges';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { AboutSection } from './AboutSection';
import { CategoriesSection } from './CategoriesSection';
import { CircleImageScrollRow } from './CircleImageScrollRow';
import { UserEarnedBadges } from './UserEarnedBadges';
import { usePurchasedStores } from './usePurchasedStores';

interface WiredProfileAboutContentProps {
  uid: string;
  onUserEarnedBadgePress: (badge: UserBadge) => void;
  onAllUserEarnedBadgesPress: (badges: UserBadge[]) => void;
}

const TextSection = ({ title, children }: { title: string; children: string | undefined }) =>
  children ? (
    <AboutSection title={title}>
      <Typography.Text opacity={0.9}>{children}</Typography.Text>
    </AboutSection>
  ) : null;

const PurchasedSection = ({ uid, margin }: { uid: string; margin: number }) => {
  const stores = usePurchasedStores(uid);
  const openUserProfile = useOpenUserProfile();
  if (!stores.data.length) return null;
  return (
    <AboutSection title="Purchased">
      <CircleImageScrollRow
        pagination={stores}
        horizontalExpandPadding={margin}
        onPressItem={({ id }) => void openUserProfile({ uid: id })}
      />
    </AboutSection>
  );
};

/** Everything about a user, section by section. Empty sections are left out. */
export const WiredProfileAboutContent = ({
  uid,
  onUserEarnedBadgePress,
  onAllUserEarnedBadgesPress,
}: WiredProfileAboutContentProps) => {
  const { rpx } = useResponsiveContext();
  const userInterfaceStyle = useUserInterfaceStyle();
  const { profile, store, isSeller, isCreator } = useProfileContext();
  const badges = useUserBadges(uid, []);
  const categories = useStoreCategories(uid, profile);
  const bySort = [...categories].sort((a, b) => (a.sort ?? Infinity) - (b.sort ?? Infinity) || 0);
  const margin = rpx(16);
  const hasAnnouncement = featureFlags.enableProfileAnnouncement && isSeller;
  return (
    <View style={{ padding: margin, gap: rpx(24) }}>
      {isSeller && !isCreator && <WiredStoreStatsInfo uid={uid} userInterfaceStyle={userInterfaceStyle} />}
      <TextSection title="Bio">{(isSeller ? store : profile)?.bio?.trim()}</TextSection>
      <TextSection title="Announcements">{hasAnnouncement ? store?.announcement : undefined}</TextSection>
      {!profile.hideBadgeInProfile && (
        <UserEarnedBadges
          badges={badges}
          onBadgePress={onUserEarnedBadgePress}
          onChevronButtonPress={() => onAllUserEarnedBadgesPress(badges)}
        />
      )}
      <PurchasedSection uid={uid} margin={margin} />
      <TextSection title="Hashtags">{kHashtagsDeprecated ? undefined : store?.tags?.join(' ')}</TextSection>
      {bySort.length > 0 && <CategoriesSection categories={bySort} />}
    </View>
  );
};
