import { useEffect } from 'react';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { BottomModalWrapper } from '@/components/modals/BottomModalWrapper';
import { FlexModalWrapper } from '@/components/modals/FlexModalWrapper';
import type { ShareParams } from '@/components/navigation/ShareParams';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { CustomShareSheetContent } from './CustomShareSheetContent';
import { getSharingTriggerLocation } from './getSharingTriggerLocation';

const SharePageContent = ({ target, asset, onPageViewed }: ShareParams) => {
  const isMobile = useIsMobileLayout();
  const linkId = useCurrentShareLinkId();
  usePageViewTracking((events) => {
    if (!onPageViewed?.(events)) events.shareActionSheetViewed();
  });
  useEffect(() => {
    const triggerLocation = getSharingTriggerLocation(target);
    if (triggerLocation) AnalyticEvents.default.shareBottomSheetOpen({ triggerLocation, linkId });
  }, [target, linkId]);
  const content = <CustomShareSheetContent sharingTarget={target} sharingAsset={asset} />;
  return isMobile ? (
    <BottomModalWrapper minHeight={100} dismissible keyboardEnabled={false} scrollEnabled={false}>
      {content}
    </BottomModalWrapper>
  ) : (
    <FlexModalWrapper maxWidth={375} minHeight={340} dismissible>
      {content}
    </FlexModalWrapper>
  );
};
export default SharePageContent;
