import { Suspense } from 'react';
import { useCampaignTracker } from '@/appComponents/campaigns/useCampaignTracker';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PageLoading } from '@/components/navigation/PageLoading';
import { ContentRows } from '@/flows/discovery/page/ContentRows';
import { DiscoveryPageWrapper } from '@/flows/discovery/page/DiscoveryPageWrapper';
import { useEventDiscoveryContentProviders } from '@/flows/discovery/rows/useEventDiscoveryContentProviders';

const EventRows = ({ eventId }: { eventId: string }) => {
  const { rpx, dimens } = useResponsiveContext();
  const providers = useEventDiscoveryContentProviders(eventId);
  return <ContentRows providers={providers} width={dimens.width} bottomSpace={rpx(44)} />;
};

/** What one event has on, and who sells there. */
const EventDiscoveryPageContentWrapper = ({ eventId, c }: { eventId: string; c?: string }) => {
  useCampaignTracker(c);
  return (
    <DiscoveryPageWrapper>
      <Suspense fallback={<PageLoading />}>
        <EventRows eventId={eventId} />
      </Suspense>
    </DiscoveryPageWrapper>
  );
};
export default EventDiscoveryPageContentWrapper;
