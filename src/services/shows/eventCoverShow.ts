import { map } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { isEventNeedTicket } from '@/domain/show/eventAccess';
import { showEvent$ } from './showEvent$';

/** The card that stands before an event's own shows, where there is one. */
export const eventCoverShow = (eventId: string) =>
  showEvent$(eventId).pipe(
    map((event) =>
      isEventNeedTicket(event) || event.showCover ? [CurrentShow.Event.create(event, { asCover: true })] : [],
    ),
  );
