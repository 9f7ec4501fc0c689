import type { LiveStream } from './LiveStream';
import { type OnAir, type OnAirEvent, onAirReducer } from './onAir';

const host = { uid: 'ines', deviceId: 'phone' };
const guest = { uid: 'ann', deviceId: 'tablet' };
const show = (status: object = {}, streamPausedText = '') =>
  ({
    id: 'kiln',
    streamPausedText,
    primary: { userId: 'ines', device: 'phone', status: { initialized: true, available: true, ...status } },
    secondary: { userId: 'ann', device: 'tablet' },
  }) as LiveStream;
const greenRoom = show({ initialized: false });
const lost = show({ available: false });
const held = show({ available: false }, 'Back in five');
const movedAway = { ...show(), primary: { ...show().primary, device: 'camera' } };
const hungUp = { ...show(), secondary: null };

type Entry = OnAirEvent & { type: 'entered' };
const enter = (wayIn: Entry['wayIn'], liveStream = show(), me = host): Entry => ({
  type: 'entered',
  wayIn,
  isTurnedTo: false,
  isRestarted: false,
  isForgotten: false,
  liveStream,
  me,
  isMuted: true,
});
const turnTo = (liveStream: LiveStream, me = host): OnAirEvent => ({
  ...enter('opened', liveStream, me),
  isTurnedTo: true,
  isMuted: false,
});
const change = (liveStream: LiveStream, me = host, isInFront = true): OnAirEvent => ({
  type: 'showChanged',
  liveStream,
  me,
  isInFront,
});
const press = (as: OnAir['as'], liveStreamId = 'kiln'): OnAirEvent => ({
  type: 'pressed',
  liveStreamId,
  as,
  isMuted: true,
});
const close: OnAirEvent = { type: 'lastRoomClosed', liveStreamId: 'kiln' };
const mute = (isMuted: boolean): OnAirEvent => ({ type: 'muted', isMuted });
const failed: OnAirEvent = { type: 'cameraFailed' };
const forgotten: OnAirEvent = { type: 'forgotten' };
const ended: OnAirEvent = { type: 'callEnded', liveStreamId: 'kiln' };

const hostAsked = { liveStreamId: 'kiln', as: 'host', state: 'asked', isMuted: true } as const;
const hostOn = { ...hostAsked, state: 'on' } as const;
const guestOn = { ...hostOn, as: 'guest' } as const;
const guestLeft = { ...guestOn, state: 'left' } as const;

test.each<[string, OnAirEvent[], OnAir | undefined]>([
  ['a host opens the show', [enter('opened')], hostAsked],
  ['a host opens the show that they have paused', [enter('opened', held), change(held)], hostAsked],
  ['... and it goes on', [enter('opened', held), change(held), change(show())], hostOn],
  ['a host opens something in a show', [enter('errand')], hostAsked],
  ['a host opens something in a show that they have paused', [enter('errand', held)], undefined],
  ['a host loads the page anew', [enter('reloaded', lost)], hostAsked],
  ['a host loads the page anew in a pause', [enter('reloaded', held)], undefined],
  ["the browser's Back leads a host to the show", [enter('returned')], undefined],
  ["the browser's Back leads a host to the green room", [enter('returned', greenRoom)], hostAsked],
  ['a host on air turns to another window, set to sound', [turnTo(show())], hostAsked],
  ['a host turns to another window in a pause', [turnTo(held)], undefined],
  ['a host comes past', [enter('passing')], undefined],
  ['the next morning a host opens the show', [{ ...enter('opened', lost), isForgotten: true }], hostAsked],
  ['... loads its page anew', [{ ...enter('reloaded', lost), isForgotten: true }], undefined],
  ['... turns to another window', [{ ...turnTo(lost), isForgotten: true } as OnAirEvent], undefined],
  ['... comes back to the one that filmed', [press('host'), change(lost), forgotten], undefined],
  ['a host comes past and presses "Resume"', [enter('passing', held), press('host')], hostAsked],
  ['somebody else opens the show', [enter('opened', show(), { ...host, uid: 'zoe' })], undefined],
  ["a host opens the show on a device that doesn't send it", [enter('opened', movedAway)], undefined],
  [
    'a host on air comes past in a second room',
    [press('host'), change(show()), mute(false), enter('passing')],
    { ...hostOn, isMuted: false },
  ],
  ['a host pauses by hand', [press('host'), change(show()), change(held)], undefined],
  ['the line of a host is lost', [press('host'), change(show()), change(lost)], hostOn],
  ['a host hears of their press for "Resume" late', [press('host'), change(held)], hostAsked],
  ['another device takes over', [press('host'), change(show()), change(movedAway)], undefined],
  ['the show ends', [press('host'), change(show({ finished: true }))], undefined],
  [
    'another show ends',
    [press('host', 'loom'), change(show({ aborted: true }))],
    { ...hostAsked, liveStreamId: 'loom' },
  ],
  ['a host closes the last room', [press('host'), change(show()), close], undefined],
  ['a host goes on air in another show', [press('host', 'loom'), mute(false), press('host')], hostAsked],
  ["a host's camera fails", [press('host'), failed], undefined],
  ["a guest's camera fails", [press('guest'), change(show(), guest), failed], guestOn],
  [
    "the browser's Back leads a guest to their call",
    [enter('returned', held, guest), change(held, guest)],
    guestOn,
  ],
  [
    'a guest opens the show once their app has been closed',
    [{ ...enter('opened', show(), guest), isRestarted: true }, change(show(), guest)],
    guestLeft,
  ],
  [
    'a guest opens something in the show during a pause',
    [press('guest'), change(show(), guest), { ...enter('errand', held, guest), isRestarted: true }],
    guestOn,
  ],
  ['a guest comes past', [enter('passing', show(), guest)], undefined],
  ['a guest answers', [press('guest'), change(hungUp, guest), change(show(), guest)], guestOn],
  [
    'a guest watches on with sound after a lost answer, and answers in another window',
    [press('guest'), mute(false), change(show(), guest, false)],
    guestOn,
  ],
  [
    'a guest answers on another device while the answer here is on its way',
    [press('guest'), change(hungUp, guest), change(show(), { ...guest, deviceId: 'laptop' })],
    undefined,
  ],
  ['the call ends', [press('guest'), change(show(), guest), change(hungUp, guest)], undefined],
  ['a guest leaves', [press('guest'), change(show(), guest), close], guestLeft],
  [
    '... and is back before the show knows',
    [press('guest'), close, enter('opened', show(), guest), change(show(), guest)],
    guestLeft,
  ],
  ['... and the call has ended', [press('guest'), close, ended], undefined],
  [
    '... and answers the next call first',
    [press('guest'), mute(false), close, press('guest'), ended],
    { ...guestLeft, state: 'asked' },
  ],
])('%s', (_, events, onAir) => {
  expect(events.reduce(onAirReducer, undefined as OnAir | undefined)).toEqual(onAir);
});
