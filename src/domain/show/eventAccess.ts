import { isBetween } from '@/domain/dates/isBetween';
import type { ReadonlyProfile } from '@/domain/profile/ReadonlyProfile';
import type { ShowEvent } from './ShowEvent';

/** The group that every user belongs to. */
const GENERAL_USER_GROUP_ID = 'GENERAL_USER_GROUP_ID';

/** Events whose page has no calendar of shows. */
const vivadaEvents = ['8jStYiGdlove5kfT68cu', 'Mel2I2ZJ1crDN2IEe7Tr'];
export const isVivadaGivenEvent = (eventId?: string | null) => !!eventId && vivadaEvents.includes(eventId);

export const getUserGroupIds = ({ userGroupIds }: Pick<ReadonlyProfile, 'userGroupIds'>) =>
  userGroupIds ?? [GENERAL_USER_GROUP_ID];

/** An event without user groups is open to everybody. */
type Admission = Partial<Pick<ShowEvent, 'userGroupIds'>>;

export const isEventNeedTicket = ({ userGroupIds = [] }: Admission) =>
  userGroupIds.length > 0 && !userGroupIds.includes(GENERAL_USER_GROUP_ID);

export const isEventAccessible = (event: Admission, user: Pick<ReadonlyProfile, 'userGroupIds'>) => {
  const groups = getUserGroupIds(user);
  return !isEventNeedTicket(event) || !!event.userGroupIds?.some((id) => groups.includes(id));
};

/** An event that lacks a start or an end date counts as started. */
export const isEventStarted = ({ startedAfter, endedBefore }: Partial<ShowEvent>) =>
  !startedAfter || !endedBefore || isBetween([startedAfter.toDate(), endedBefore.toDate()], new Date());
