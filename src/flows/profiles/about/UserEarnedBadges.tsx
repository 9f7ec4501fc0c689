import { FlatList, type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { useSelectColor } from '@/appComponents/storeStats/useSelectColor';
import { BadgeDropShadow } from '@/components/badges/BadgeDropShadow';
import { LinkButton } from '@/components/buttons/LinkButton';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { AboutSection } from './AboutSection';

interface UserEarnedBadgesProps {
  badges: UserBadge[];
  onBadgePress: (badge: UserBadge) => void;
  onChevronButtonPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of the badges that a user has earned in shows. */
export const UserEarnedBadges = ({
  badges,
  onBadgePress,
  onChevronButtonPress,
  style,
}: UserEarnedBadgesProps) => {
  const { rpx } = useResponsiveContext();
  const color = useSelectColor({ dark: 'white', light: 'black' });
  const size = rpx(60);
  if (!badges.length) return null;
  return (
    <AboutSection
      title="Badges"
      style={style}
      action={
        <LinkButton
          title="See all"
          textDecorationLine="none"
          textStyle={{ color }}
          onPress={onChevronButtonPress}
        />
      }
    >
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={badges}
        keyExtractor={({ id }) => id}
        contentContainerStyle={{ gap: rpx(12) }}
        renderItem={({ item }) => (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={item.badge?.name}
            onPress={() => onBadgePress(item)}
          >
            <KesImage uri={item.badge?.url} resizeMode="contain" style={{ width: size, height: size }} />
            <BadgeDropShadow width={size} style={{ marginTop: -rpx(10) }} />
          </TouchableOpacity>
        )}
      />
    </AboutSection>
  );
};
