import { useState } from 'react';
import { useLoading } from '@/components/actions/useLoading';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useNavBack } from '@/components/navigation/useNavBack';
import { BadgeStatus } from '@/domain/enums/badges';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { type BadgeAssignSource, badgeAssignSourceToAssignBadgeRequest } from './BadgeAssignSource';
import { SendBadgeContent } from './SendBadgeContent';
import { useStoreBadges } from './useStoreBadges';

const debug = makeDebug('badges');

export interface SendBadgeParams {
  /** The host's. */
  storeId: string;
  /** Who gets the badge. */
  userId: string;
  source: BadgeAssignSource;
  onBadgeAssigned?: (badgeId: string) => void;
}

/** Lets a host give a viewer one of the store's approved badges. */
const SendBadgeScreen = ({ storeId, userId, source, onBadgeAssigned }: SendBadgeParams) => {
  const { storeBadgeService } = useServiceFactory();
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
      await storeBadgeService.storeBadgeApiControllerAssignBadge({ userId, badgeId, assignBadgeRequest });
      onBadgeAssigned?.(badgeId);
      goBack();
    } catch (failure) {
      debug.error('the badge %s was not given: %s', badgeId, JSON.stringify(failure));
      onErrorAlert(failure);
    } finally {
      loading.hide();
    }
  };
  return (
    <LayoutMeasurer>
      <SendBadgeContent
        badges={badges}
        selectedBadgeId={badgeId}
        onBadgePress={({ id }) => setBadgeId(id)}
        onSendPress={() => void send()}
      />
    </LayoutMeasurer>
  );
};
export default SendBadgeScreen;
