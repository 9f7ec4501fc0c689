import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { EmptyPlaceholder } from '@/components/lists/EmptyPlaceholder';
import { useSellerApplicationTemplates } from '@/services/shows/useSellerApplicationTemplates';
import { ActionItem } from './ActionItem';
import { AuctionIcon } from './icons';

/** The ways for a seller to join an event. */
export const EventApplicationAction = ({ eventId }: { eventId: string }) => {
  const navigation = useShowCaseActionScreensNavigation();
  const templates = useSellerApplicationTemplates(eventId);
  if (!templates.length) return <EmptyPlaceholder style={{ flex: 1 }} />;
  return templates.map((template) => (
    <ActionItem
      key={template.id}
      title={template.name}
      icon={<AuctionIcon />}
      onPress={() => navigation.push('_applicationDetail', { template, eventId })}
    />
  ));
};
