import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { BadgeDetailView } from './BadgeDetailView';
import type { BadgeDetailParams } from './BadgeParamList';
import type { BadgeShareParams } from './BadgeShareParams';
import { useShareBadgeLink } from './useShareBadgeLink';

const MeasuredView = (props: Omit<Parameters<typeof BadgeDetailView>[0], 'width'>) => {
  const width = useParentLayout()?.width;
  return width ? <BadgeDetailView {...props} width={width} /> : null;
};

/** Returns a function that opens the share page: in the current stack if it has that screen, else in a new sheet. */
const useOpenBadgeShare = () => {
  const stack = useNavigation();
  const app = useAppModalNavigation();
  return (params: BadgeShareParams) => {
    if (stack.getState()?.routeNames.includes('_shareBadge'))
      stack.dispatch(StackActions.push('_shareBadge', params));
    else app.navigate('_appBottomSheet', { initialScreen: '_shareBadge', initialParams: params });
  };
};

/** One earned badge, large. Its owner can share it. */
const BadgeDetailPageContent = ({
  userId,
  userBadge,
  scene,
  onPageViewed,
  onBackButtonPress,
}: BadgeDetailParams) => {
  const isInSheet = useIsInBottomSheet();
  const { top } = useSafeAreaInsets();
  const isOwner = useCurrentUserId() === userId;
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const openShare = useOpenBadgeShare();
  const { createAndShareLink } = useShareBadgeLink(userId, userBadge);
  const { badgeId } = userBadge;
  useEffect(() => AnalyticEvents.default.userEarnedBadgeOpen({ badgeId, scene }), [badgeId, scene]);
  usePageViewTracking((events) => onPageViewed?.(events));

  const share = async () => {
    if (Platform.OS === 'web') {
      await createAndShareLink();
      AnalyticEvents.default.userEarnedBadgeShared({ badgeId, type: 'link', scene });
    }
    openShare({ userBadge, scene, onPageViewed: (events) => events.userMyBadgesSharePageViewed() });
  };
  return (
    <View style={[styles.page, { paddingTop: isInSheet ? 0 : top }]}>
      <LayoutMeasurer>
        <MeasuredView
          userBadge={userBadge}
          onShare={isOwner ? share : undefined}
          onBackButtonPress={onBackButtonPress ?? goBack}
        />
      </LayoutMeasurer>
    </View>
  );
};
export default BadgeDetailPageContent;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'white' } });
