import { isEventAccessible, isEventNeedTicket } from '@/domain/show/eventAccess';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';

/** Whether the viewer still needs a ticket for the event. */
export const useIsNeedTicket = (event: ShowEvent) => {
  const profile = useCurrentUserReadonlyProfile();
  return profile ? !isEventAccessible(event, profile) : isEventNeedTicket(event);
};
