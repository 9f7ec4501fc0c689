import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShareActionsRow } from '@/appComponents/sharing/ShareActionsRow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { CentralizedScrollView } from '@/components/lists/CentralizedScrollView';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import type { Profile } from '@/domain/profile/Profile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { BadgeBackIcon } from './BadgeBackIcon';
import { BadgeRoundButton } from './BadgeRoundButton';
import {
  type BadgeShareContentHandle,
  BadgeShareContentView,
  badgeShareCardSize,
} from './BadgeShareContentView';
import type { BadgeShareParams } from './BadgeShareParams';
import { useShareBadge } from './useShareBadge';

/** The share buttons, and an off-screen card to capture as the image. Phone app only: browsers share just the link. */
const ShareBar = ({ profile, userBadge, scene }: BadgeShareParams & { profile: Profile }) => {
  const { rpx } = useResponsiveContext();
  const card = useRef<BadgeShareContentHandle>(null);
  const share = useShareBadge(profile.id, userBadge, {
    scene,
    getImageDataUriAsync: async () => (await card.current?.takeSnapshotAsDataUriAsync()) ?? '',
  });
  return (
    <>
      <BadgeShareContentView ref={card} profile={profile} userBadge={userBadge} style={styles.outOfSight} />
      <PanelBottomView style={styles.bar}>
        <CentralizedScrollView horizontal contentContainerStyle={{ paddingHorizontal: rpx(10) }}>
          <ShareActionsRow
            onPressSMS={share.onShareViaSms}
            onPressFacebook={share.onShareToFacebook}
            onPressInstagram={share.onShareToInstagram}
            onPressTwitter={share.onShareToTwitter}
            onPressLink={share.onShareLink}
            onPressMore={share.onNativeShare}
          />
        </CentralizedScrollView>
      </PanelBottomView>
    </>
  );
};

const useCardScale = () => {
  const { width } = useWindowDimensions();
  return Platform.OS === 'web'
    ? Math.min(width / badgeShareCardSize.width, 1)
    : Math.min((width / 390) * 0.9, 0.9);
};

/** Lets the signed-in user show off a badge. */
const BadgeSharePageContent = ({ userBadge, scene, onPageViewed }: BadgeShareParams) => {
  const { rpx } = useResponsiveContext();
  const isInSheet = useIsInBottomSheet();
  const { top } = useSafeAreaInsets();
  const profile = useCurrentUserProfile();
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const scale = useCardScale();
  const { badgeId } = userBadge;
  useEffect(() => AnalyticEvents.default.userEarnedBadgeShareSheetOpen({ badgeId, scene }), [badgeId, scene]);
  usePageViewTracking((events) => onPageViewed?.(events));
  if (!profile) return null;
  return (
    <View style={[styles.page, { paddingTop: isInSheet ? 0 : top }]}>
      <PanelScrollViewProvider>
        <PanelScrollView contentContainerStyle={[styles.content, { paddingTop: rpx(16) }]}>
          <BadgeShareContentView
            profile={profile}
            userBadge={userBadge}
            style={{ transform: [{ scale }], transformOrigin: 'top' }}
          />
        </PanelScrollView>
        {Platform.OS !== 'web' && <ShareBar profile={profile} userBadge={userBadge} scene={scene} />}
        <BadgeRoundButton
          aria-label="Back"
          size={rpx(28)}
          onPress={goBack}
          style={{ top: rpx(15), left: rpx(15) }}
        >
          <BadgeBackIcon />
        </BadgeRoundButton>
      </PanelScrollViewProvider>
    </View>
  );
};
export default BadgeSharePageContent;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'white' },
  content: { alignItems: 'center' },
  bar: { backgroundColor: 'white' },
  outOfSight: { position: 'absolute', top: '500%' },
});
