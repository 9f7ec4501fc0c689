import { Suspense } from 'react';
import { useCampaignTracker } from '@/appComponents/campaigns/useCampaignTracker';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { PageLoading } from '@/components/navigation/PageLoading';
import { ContentRows } from '@/flows/discovery/page/ContentRows';
import { DiscoveryPageWrapper } from '@/flows/discovery/page/DiscoveryPageWrapper';
import { useEventDiscoveryContentProviders } from '@/flows/discovery/rows/useEventDiscoveryContentProviders';
import { ApplyToEventButton } from './ApplyToEventButton';
import { CurrentEventProvider } from './CurrentEventContext';

const EventRows = ({ eventId }: { eventId: string }) => {
  const { rpx, dimens } = useResponsiveContext();
  const providers = useEventDiscoveryContentProviders(eventId);
  return (
    <ContentRows providers={providers} width={dimens.width} bottomSpace={rpx(44)}>
      <ErrorBoundary>
        <Suspense>
          <ApplyToEventButton eventId={eventId} />
        </Suspense>
      </ErrorBoundary>
    </ContentRows>
  );
};

/** The page of one event, with rows of its shows, products and sellers. */
const EventDiscoveryPageContentWrapper = ({ eventId, c }: { eventId: string; c?: string }) => {
  useCampaignTracker(c);
  return (
    <DiscoveryPageWrapper>
      <CurrentEventProvider eventId={eventId}>
        <Suspense fallback={<PageLoading />}>
          <EventRows eventId={eventId} />
        </Suspense>
      </CurrentEventProvider>
    </DiscoveryPageWrapper>
  );
};
export default EventDiscoveryPageContentWrapper;
