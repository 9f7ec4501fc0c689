import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useObservable } from '@/services/observables/useObservable';
import { sellerApplicationTemplates$ } from '@/services/shows/sellerApplicationTemplates$';
import { ActionItem } from './ActionItem';
import { AuctionIcon } from './icons';

/** The ways for a seller to join an event. */
export const EventApplicationAction = ({ eventId }: { eventId: string }) => {
  const navigation = useShowCaseActionScreensNavigation();
  const templates = useObservable(
    () => sellerApplicationTemplates$(eventId),
    `event-application-list-${eventId}`,
  );
  return templates.map((template) => (
    <ActionItem
      key={template.id}
      title={template.name}
      icon={<AuctionIcon />}
      onPress={() => navigation.push('_applicationDetail', { template, eventId })}
    />
  ));
};
