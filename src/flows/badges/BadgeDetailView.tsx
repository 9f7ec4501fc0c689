import { StyleSheet, View } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { BadgeDropShadow } from '@/components/badges/BadgeDropShadow';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { Image } from '@/components/images/Image';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { isLimitedBadge, isRareBadge } from '@/domain/badge/badgeRarity';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { formatUserBadgeEarnedDate } from '@/domain/dates/formatUserBadgeEarnedDate';
import { BadgeBackIcon } from './BadgeBackIcon';
import { BadgeRoundButton } from './BadgeRoundButton';
import { RareLabel } from './RareLabel';

const background = require('@assets/badges/badge-detail-conic-gradient.png');

interface BadgeDetailViewProps {
  userBadge: UserBadge;
  width: number;
  onShare?: (userBadge: UserBadge) => void;
  onBackButtonPress?: () => void;
}

export const BadgeDetailView = ({ userBadge, width, onShare, onBackButtonPress }: BadgeDetailViewProps) => {
  const { rpx } = useResponsiveContext();
  const openUserProfile = useOpenUserProfile();
  const { badge, editionNo, earnedAt } = userBadge;
  const height = Math.round((width * 200) / 375);
  const size = Math.round((width / 375) * 100);
  const margin = rpx(15);
  const text = { size: rpx(13), lineHeight: rpx(20), color: 'black', opacity: 0.65 } as const;
  return (
    <PanelScrollView style={styles.page} contentContainerStyle={{ paddingBottom: rpx(40) }}>
      <View style={[styles.header, { width, height }]}>
        <Image source={background} contentFit="cover" style={StyleSheet.absoluteFill} />
        <BadgeDropShadow width={size} style={[styles.shadow, { bottom: rpx(10) }]} />
        <KesImage uri={badge?.url} resizeMode="contain" style={{ width: size, height: size }} />
        {isRareBadge(userBadge) && (
          <RareLabel style={[styles.rare, { top: margin, right: margin, height: rpx(24) }]} />
        )}
        {onShare && (
          <BadgeRoundButton
            aria-label="Share"
            size={rpx(34)}
            onPress={() => onShare(userBadge)}
            style={{ bottom: margin, left: margin }}
          >
            <ShareIcon size={rpx(17)} />
          </BadgeRoundButton>
        )}
      </View>
      <View style={{ padding: rpx(20), gap: rpx(4) }}>
        <Typography.Title level={2} color="black">
          {badge?.name}
        </Typography.Title>
        <Typography.Text {...text} mb={rpx(12)}>
          {'From '}
          <Typography.Text
            semiBold
            color="black"
            decorationLine="underline"
            accessibilityRole="link"
            onPress={() => void openUserProfile({ uid: badge?.storeId })}
          >
            {badge?.store.name}
          </Typography.Text>
        </Typography.Text>
        {isLimitedBadge(userBadge) && (
          <Typography.Text {...text}>{`Edition No. ${editionNo ?? ''}`}</Typography.Text>
        )}
        <Typography.Text {...text}>
          {`Earned on ${formatUserBadgeEarnedDate(earnedAt?.toDate())}`}
        </Typography.Text>
        <Typography.Text {...text}>{`Description: ${badge?.description ?? ''}`}</Typography.Text>
      </View>
      {onBackButtonPress && (
        <BadgeRoundButton
          aria-label="Back"
          size={rpx(28)}
          onPress={onBackButtonPress}
          style={{ top: margin, left: margin }}
        >
          <BadgeBackIcon />
        </BadgeRoundButton>
      )}
    </PanelScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  header: { overflow: 'hidden', backgroundColor: '#F4EEFF', alignItems: 'center', justifyContent: 'center' },
  shadow: { position: 'absolute' },
  rare: { position: 'absolute', backgroundColor: 'white' },
});
