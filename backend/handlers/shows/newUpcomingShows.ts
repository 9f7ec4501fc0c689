import { pushShowScheduled } from '@backend/pushes/showPushes';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { Fields } from '@/wire/documents';
import { Timestamp } from '@/wire/values';
import { announceNextShow } from './announceNextShow';
import { requireOpenEventRow, requireStreamer, requireTitle } from './newShowRules';

const covers = ({ startedAfter, endedBefore }: Fields, start: number) =>
  startedAfter instanceof Timestamp &&
  endedBefore instanceof Timestamp &&
  start > startedAfter.toMillis() &&
  start < endedBefore.toMillis();

export const newUpcomingShowHandlers: Handlers = {
  upcomingShowApiControllerCreateUpcomingShowBySeller: ({ params, me, market }) => {
    const { documents } = market;
    const { sellerId, createUpcomingShowBySellerDto: request } = params;
    const { coverImage, previewVideoURL, permission, eventId, eventTemplateId } = request;
    const { uid } = requireUser(me);
    if (uid !== sellerId) refuse('PERMISSION_DENIED', 'You can only schedule shows of your own store.');
    const user = requireStreamer(documents, uid);
    const title = requireTitle(request.title);
    const start = Date.parse(request.startsAt);
    if (Number.isNaN(start)) refuse('INVALID_ARGUMENT', 'A show needs a date.', badRequest('startsAt'));
    if (eventId && !covers(requireOpenEventRow(documents, eventId, eventTemplateId), start))
      refuse('FAILED_PRECONDITION', 'Selected event is not within range of the date');

    const now = Timestamp.now();
    const id = documents.add('upcomingShows', {
      title,
      coverImage,
      previewVideoURL,
      userId: uid,
      user,
      available: true,
      permission,
      ...(eventId && { eventId, eventTemplateId }),
      startsAt: Timestamp.fromMillis(start),
      createdAt: now,
      updatedAt: now,
    });
    announceNextShow(documents, uid);
    pushShowScheduled(market, id);
    return { id };
  },
};
