import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useSellerApplicationTemplates } from '@/services/shows/useSellerApplicationTemplates';
import { ActionItem } from './ActionItem';
import { AuctionIcon } from './icons';

/** The ways for a seller to join an event. */
export const EventApplicationAction = ({ eventId }: { eventId: string }) => {
  const navigation = useShowCaseActionScreensNavigation();
  const templates = useSellerApplicationTemplates(eventId);
  return templates.map((template) => (
    <ActionItem
      key={template.id}
      title={template.name}
      icon={<AuctionIcon />}
      onPress={() => navigation.push('_applicationDetail', { template, eventId })}
    />
  ));
};
