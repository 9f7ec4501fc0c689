import { LinearGradient } from 'expo-linear-gradient';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { BadgeDropShadow } from '@/components/badges/BadgeDropShadow';
import { KesImage } from '@/components/images/KesImage';
import { Typography } from '@/components/look/Typography';
import { isLimitedBadge, isRareBadge } from '@/domain/badge/badgeRarity';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { formatUserBadgeEarnedDate } from '@/domain/dates/formatUserBadgeEarnedDate';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { RareLabel } from './RareLabel';

export interface BadgeShareContentHandle {
  /** Resolves to an image of the whole card, or to an empty string while the card isn't mounted. */
  takeSnapshotAsDataUriAsync: () => Promise<string>;
}

interface BadgeShareContentViewProps {
  ref?: Ref<BadgeShareContentHandle>;
  userBadge: UserBadge;
  profile: Profile;
  style?: StyleProp<ViewStyle>;
}

export const badgeShareCardSize = { width: 372, height: 534 };
const BADGE = 138;

/** The card that users share as an image. Its sizes are fixed, so that the layout doesn't depend on the screen. */
export const BadgeShareContentView = ({ ref, userBadge, profile, style }: BadgeShareContentViewProps) => {
  const card = useRef<View>(null);
  const { badge, editionNo, earnedAt } = userBadge;
  useImperativeHandle(ref, () => ({
    async takeSnapshotAsDataUriAsync() {
      if (!card.current) return '';
      const { captureRef } = await import('react-native-view-shot');
      return captureRef(card, { result: 'data-uri' });
    },
  }));
  const sentence = [
    screenNameOrNicknameWithInitial(profile),
    'Just earned a badge from',
    badge?.store.name,
    'in ZEZOZOREDAZ!',
  ].join(' ');
  return (
    <View ref={card} collapsable={false} style={[styles.card, style]}>
      <Typography.Title size={24} lineHeight={32} color="black">
        Congratulations!
      </Typography.Title>
      <Typography.Text size={14} lineHeight={20} align="center" color="black" opacity={0.7} mt={6} mb={18}>
        {sentence}
      </Typography.Text>
      <LinearGradient colors={['#F1E9FF', '#FFFFFF', '#F6FFCF']} style={styles.frame}>
        {isLimitedBadge(userBadge) && (
          <View style={styles.strip}>
            <Typography.Text semiBold size={13} lineHeight={18} color="black">
              {editionNo}
            </Typography.Text>
            {isRareBadge(userBadge) && <RareLabel style={styles.rare} />}
          </View>
        )}
        <KesImage uri={badge?.url} resizeMode="contain" style={styles.badge} />
        <BadgeDropShadow width={BADGE} style={styles.shadow} />
        <Typography.Text bold size={17} lineHeight={24} align="center" color="black" numberOfLines={2}>
          {badge?.name}
        </Typography.Text>
        <Typography.Text
          size={12}
          lineHeight={17}
          align="center"
          color="black"
          opacity={0.65}
          numberOfLines={2}
          ellipsizeMode="clip"
          mt={4}
        >
          {badge?.description}
        </Typography.Text>
        <Typography.Text size={11} lineHeight={16} color="black" opacity={0.5} mt={8}>
          {`Earned on ${formatUserBadgeEarnedDate(earnedAt?.toDate())}`}
        </Typography.Text>
      </LinearGradient>
      <NewAppLogo height={24} theme="lightDefault" />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: badgeShareCardSize.width,
    minHeight: badgeShareCardSize.height,
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingVertical: 26,
    backgroundColor: 'white',
  },
  frame: {
    width: 274,
    height: 358,
    marginBottom: 20,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(121, 76, 245, 0.25)',
  },
  strip: {
    position: 'absolute',
    top: 14,
    left: 16,
    right: 16,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  rare: { backgroundColor: 'rgba(121, 76, 245, 0.12)' },
  badge: { width: BADGE, height: BADGE },
  shadow: { marginTop: -20, marginBottom: -4 },
});
