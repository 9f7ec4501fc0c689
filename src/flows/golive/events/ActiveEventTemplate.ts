import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ShowEvent } from '@/domain/show/ShowEvent';

/** A part of an event that sellers may fill with their shows: `showEvents/{id}/templates/{id}`. */
export interface EventTemplate {
  id: string;
  name: string;
  startedAfter: Timestamp;
  endedBefore: Timestamp;
}

export interface ActiveEventTemplate {
  event: ShowEvent;
  template: EventTemplate;
}

export const isWithInRange =
  (date: Date) =>
  ({ template: { startedAfter, endedBefore } }: ActiveEventTemplate) =>
    date > startedAfter.toDate() && date < endedBefore.toDate();

export const nameKeyPath = ({ template }: ActiveEventTemplate) => template.name;
export const imageKeyPath = ({ event }: ActiveEventTemplate) => event.backgroundURL;
