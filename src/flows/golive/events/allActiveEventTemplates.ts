import { combineLatest, defer, map, shareReplay, switchMap } from 'rxjs';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { collectionDataWithId } from '@/services/cloud';
import { combineLatestArray } from '@/services/observables/combineLatestArray';
import { myUserGroups } from '@/services/session/myUserGroups';
import { eventShows } from '@/services/shows/discoveryQueries';
import { eventShowQuery } from '@/services/shows/showDocuments';
import type { ActiveEventTemplate, EventTemplate } from './ActiveEventTemplate';

const isAhead = (end: Timestamp | undefined) => !end || end.toMillis() > Date.now();

const activeTemplates = (event: ShowEvent) =>
  collectionDataWithId(
    eventShowQuery(event.id).collection<EventTemplate>('templates').orderBy('startedAfter', 'asc'),
  ).pipe(
    map((templates) =>
      templates
        .filter(({ endedBefore }) => isAhead(endedBefore))
        .map((template): ActiveEventTemplate => ({ event, template })),
    ),
  );

/** The templates that the signed-in seller may choose for a show, from all events that aren't over. */
export const allActiveEventTemplates = defer(() =>
  combineLatest([collectionDataWithId(eventShows()), myUserGroups]),
).pipe(
  map(([events, groups]) =>
    events.filter(
      ({ endedBefore, sellerUserGroupIds }) =>
        isAhead(endedBefore) && sellerUserGroupIds?.some((id) => groups.includes(id)),
    ),
  ),
  switchMap((events) => combineLatestArray(events.map(activeTemplates))),
  map((lists) => lists.flat()),
  shareReplay({ bufferSize: 1, refCount: true }),
);
