import { map } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { isEventNeedTicket } from '@/domain/show/eventAccess';
import { showEvent$ } from './showEvent$';

/** The card that is shown before an event's shows. An empty list if the event has none. */
export const eventCoverShow = (eventId: string) =>
  showEvent$(eventId).pipe(
    map((event) =>
      isEventNeedTicket(event) || event.showCover ? [CurrentShow.Event.create(event, { asCover: true })] : [],
    ),
  );
