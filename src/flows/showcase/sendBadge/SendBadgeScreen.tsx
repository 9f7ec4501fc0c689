import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoading } from '@/components/actions/useLoading';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useNavBack } from '@/components/navigation/useNavBack';
import { BadgeStatus } from '@/domain/enums/badges';
import { Entrance } from '@/flows/showcase/comments/Entrance';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { doneOnce } from '@/services/rest/doneOnce';
import { type BadgeAssignSource, badgeAssignSourceToAssignBadgeRequest } from './BadgeAssignSource';
import { SendBadgeContent } from './SendBadgeContent';
import { useStoreBadges } from './useStoreBadges';

const debug = makeDebug('badges');

export interface SendBadgeParams {
  /** Width of the column that holds the badges, in points. */
  contentWidth: number;
  /** Id of the host's store. */
  storeId: string;
  /** Id of the user who gets the badge. */
  userId: string;
  source: BadgeAssignSource;
  /** The type of the comment for which the viewer gets the badge. */
  commentType: string;
}

/** Lets a host give a viewer one of the store's approved badges. */
export const SendBadgeScreen = (params: SendBadgeParams) => {
  const { contentWidth, storeId, userId, source, commentType } = params;
  const { storeBadgeService } = useServiceFactory();
  const { dimens, isMobile } = useResponsiveContext();
  const goBack = useNavBack();
  const loading = useLoading();
  const badges = useStoreBadges(storeId).filter(({ status }) => status === BadgeStatus.APPROVED);
  const [badgeId, setBadgeId] = useState<string>();
  usePageViewTracking((events) => events.commentAreaActionMenuSellerSendBadgePageViewed());

  const send = async () => {
    if (!badgeId) return showAlert('Please select a badge and send');
    loading.show();
    try {
      const assignBadgeRequest = badgeAssignSourceToAssignBadgeRequest(source);
      await doneOnce(`badges/${userId}/${badgeId}`, () =>
        storeBadgeService.storeBadgeApiControllerAssignBadge({ userId, badgeId, assignBadgeRequest }),
      );
      AnalyticEvents.default.badgeAssignedInActionMenu({
        badgeId,
        commentType,
        scene: source?.type === 'liveStream' ? 'liveShow' : 'upcomingShow',
      });
      goBack();
    } catch (failure) {
      debug.error('the badge %s was not given: %s', badgeId, JSON.stringify(failure));
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  };
  return (
    <View style={[styles.area, isMobile ? styles.whole : { height: Math.min(670, dimens.height) }]}>
      <Entrance from={{ y: 100 }} duration={350}>
        <SendBadgeContent
          contentWidth={contentWidth}
          badges={badges}
          selectedBadgeId={badgeId}
          onBadgePress={({ id }) => setBadgeId(id)}
          onSendPress={() => void send()}
        />
      </Entrance>
    </View>
  );
};

const styles = StyleSheet.create({ area: { justifyContent: 'flex-end' }, whole: { flex: 1 } });
