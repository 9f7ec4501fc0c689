import type { Account, Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { CreateTimerRequest } from '@/api/models/shows';
import { TimerStatus, TimerType } from '@/domain/enums/shows';
import { readField } from '@/wire/documents';
import { Timestamp } from '@/wire/values';

/** Returns the path of a show's timers; refuses everybody but the show's seller. */
const timersOf = (documents: Documents, show: string, me: Account | null) => {
  const document = documents.get(show) ?? refuse('NOT_FOUND', 'This show does not exist.');
  const seller = readField(document, 'primary.userId') ?? document.userId;
  if (requireUser(me).uid !== seller)
    refuse('PERMISSION_DENIED', 'Only the host can change the timer of this show.');
  return `${show}/timers`;
};

const create = (documents: Documents, timers: string, { name, maxDate }: CreateTimerRequest) => {
  const end = new Date(maxDate);
  if (!name?.trim()) refuse('INVALID_ARGUMENT', 'A timer needs a name.', badRequest('name'));
  if (Number.isNaN(end.getTime())) refuse('INVALID_ARGUMENT', 'A timer needs an end.', badRequest('maxDate'));
  // End earlier timers: apps read only one timer with the status RUNNING, and a timer keeps that status even when its
  // time is up.
  for (const { id } of documents.list(timers, { where: [['status', '==', TimerStatus.RUNNING]] }))
    terminate(documents, `${timers}/${id}`);
  const now = Timestamp.now();
  const id = documents.add(timers, {
    name,
    type: TimerType.DATE_TIME,
    status: TimerStatus.RUNNING,
    maxDate: Timestamp.fromDate(end),
    createdAt: now,
    updatedAt: now,
  });
  return { id };
};
const terminate = (documents: Documents, timer: string) => {
  if (!documents.has(timer)) refuse('NOT_FOUND', 'This timer does not exist.');
  documents.update(timer, { status: TimerStatus.TERMINATED, updatedAt: Timestamp.now() });
};

export const timerHandlers: Handlers = {
  showTimerApiControllerCreateLiveStreamTimer: ({ params, me, market: { documents } }) =>
    create(
      documents,
      timersOf(documents, `liveStreams/${params.liveStreamId}`, me),
      params.createTimerRequest,
    ),
  showTimerApiControllerCreateUpcomingShowTimer: ({ params, me, market: { documents } }) =>
    create(
      documents,
      timersOf(documents, `upcomingShows/${params.upcomingShowId}`, me),
      params.createTimerRequest,
    ),
  showTimerApiControllerRemoveLiveStreamTimer: ({ params, me, market: { documents } }) =>
    terminate(
      documents,
      `${timersOf(documents, `liveStreams/${params.liveStreamId}`, me)}/${params.timerId}`,
    ),
  showTimerApiControllerRemoveUpcomingShowTimer: ({ params, me, market: { documents } }) =>
    terminate(
      documents,
      `${timersOf(documents, `upcomingShows/${params.upcomingShowId}`, me)}/${params.timerId}`,
    ),
};
