import type { Timestamp } from '@/domain/basics/Timestamp';
import { isEventAccessible, isEventNeedTicket, isEventStarted } from './eventAccess';

const general = 'GENERAL_USER_GROUP_ID';

test.each([
  ['without user groups is open to everybody', undefined, false, true, true],
  ['with an empty list of user groups is open to everybody', [], false, true, true],
  ['with the general user group is open to everybody', ['guests', general], false, true, true],
  ['with other user groups needs a ticket', ['guests'], true, false, true],
])('an event %s', (_, userGroupIds, needsTicket, isForAnybody, isForGuests) => {
  const event = { userGroupIds };
  expect(isEventNeedTicket(event)).toBe(needsTicket);
  expect(isEventAccessible(event, {})).toBe(isForAnybody);
  expect(isEventAccessible(event, { userGroupIds: [] })).toBe(isForAnybody);
  expect(isEventAccessible(event, { userGroupIds: ['sellers', 'guests'] })).toBe(isForGuests);
});

test('an event is on between its start and end, and always if it has no end', () => {
  jest.useFakeTimers({ now: 1000 });
  const at = (milliseconds: number) => ({ toDate: () => new Date(milliseconds) }) as Timestamp;
  const isOn = (from?: number, to?: number) =>
    isEventStarted({ startedAfter: from ? at(from) : undefined, endedBefore: to ? at(to) : undefined });
  expect([isOn(999, 1001), isOn(1000, 1001), isOn(999, 1000), isOn(5000), isOn()]).toEqual([
    true,
    false,
    false,
    true,
    true,
  ]);
  jest.useRealTimers();
});
