import type { LiveStream } from './LiveStream';
import { type OnAir, type OnAirEvent, onAirReducer, type Streamer } from './onAir';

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
const change = (liveStream: LiveStream, me: Streamer = host, isInFront = true): OnAirEvent => ({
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
  ['a host who opens the running show goes on air', [enter('opened')], hostAsked],
  ['a host who opens their paused show goes on air again', [enter('opened', held), change(held)], hostAsked],
  [
    'a host who has opened their paused show is on air once it has resumed',
    [enter('opened', held), change(held), change(show())],
    hostOn,
  ],
  ['a host who opens something in the running show goes on air', [enter('errand')], hostAsked],
  ['a host who opens something in their paused show stays off air', [enter('errand', held)], undefined],
  ['a host who reloads the page after a lost connection goes on air', [enter('reloaded', lost)], hostAsked],
  ['a host who reloads the page during a pause stays off air', [enter('reloaded', held)], undefined],
  ['a host who returns to the show with the browser’s Back stays off air', [enter('returned')], undefined],
  [
    'a host who returns to the green room with the browser’s Back goes on air',
    [enter('returned', greenRoom)],
    hostAsked,
  ],
  ['a host on air who switches to another window goes on air there, muted', [turnTo(show())], hostAsked],
  ['a host who switches to another window during a pause stays off air', [turnTo(held)], undefined],
  ['a host who sees their show only in passing stays off air', [enter('passing')], undefined],
  [
    'a host who opens the show after hours off air goes on air',
    [{ ...enter('opened', lost), isForgotten: true }],
    hostAsked,
  ],
  [
    'a host who reloads the page after hours off air stays off air',
    [{ ...enter('reloaded', lost), isForgotten: true }],
    undefined,
  ],
  [
    'a host who switches to another window after hours off air stays off air',
    [{ ...turnTo(lost), isForgotten: true } as OnAirEvent],
    undefined,
  ],
  [
    'a host who returns to the broadcasting window after hours off air stays off air',
    [press('host'), change(lost), forgotten],
    undefined,
  ],
  [
    'a host who sees their paused show in passing goes on air by pressing "Resume"',
    [enter('passing', held), press('host')],
    hostAsked,
  ],
  [
    'another user who opens the show stays off air',
    [enter('opened', show(), { ...host, uid: 'zoe' })],
    undefined,
  ],
  [
    'a host who opens the show on a device that does not broadcast it stays off air',
    [enter('opened', movedAway)],
    undefined,
  ],
  [
    'a host on air stays unmuted when the show appears in a second room',
    [press('host'), change(show()), mute(false), enter('passing')],
    { ...hostOn, isMuted: false },
  ],
  ['a host who pauses the show goes off air', [press('host'), change(show()), change(held)], undefined],
  [
    'a host on air stays on air when the connection is lost',
    [press('host'), change(show()), change(lost)],
    hostOn,
  ],
  [
    'a host who has pressed "Resume" still goes on air if the show is reported as paused first',
    [press('host'), change(held)],
    hostAsked,
  ],
  [
    'a host goes off air when another device takes over',
    [press('host'), change(show()), change(movedAway)],
    undefined,
  ],
  ['a host goes off air when the show ends', [press('host'), change(show({ finished: true }))], undefined],
  [
    'a host stays on air when another show ends',
    [press('host', 'loom'), change(show({ aborted: true }))],
    { ...hostAsked, liveStreamId: 'loom' },
  ],
  [
    'a host who closes the last room of the show goes off air',
    [press('host'), change(show()), close],
    undefined,
  ],
  [
    'a host who goes on air in another show does not stay unmuted',
    [press('host', 'loom'), mute(false), press('host')],
    hostAsked,
  ],
  ['a host goes off air when their camera fails', [press('host'), failed], undefined],
  [
    'a guest stays in the call when their camera fails',
    [press('guest'), change(show(), guest), failed],
    guestOn,
  ],
  [
    'a guest who returns with the browser’s Back is in the call again, even if the show is paused',
    [enter('returned', held, guest), change(held, guest)],
    guestOn,
  ],
  [
    'a guest who opens the show after an app restart has left the call',
    [{ ...enter('opened', show(), guest), isRestarted: true }, change(show(), guest)],
    guestLeft,
  ],
  [
    'a guest who opens something in the show during a pause stays in the call',
    [press('guest'), change(show(), guest), { ...enter('errand', held, guest), isRestarted: true }],
    guestOn,
  ],
  [
    'a guest who sees the show only in passing does not join the call',
    [enter('passing', show(), guest)],
    undefined,
  ],
  [
    'a guest who answers is in the call once the show confirms it',
    [press('guest'), change(hungUp, guest), change(show(), guest)],
    guestOn,
  ],
  [
    'a guest whose answer here was lost and who answers in another window is muted here',
    [press('guest'), mute(false), change(show(), guest, false)],
    guestOn,
  ],
  [
    'a guest who answers on another device first is not in the call here',
    [press('guest'), change(hungUp, guest), change(show(), { ...guest, deviceId: 'laptop' })],
    undefined,
  ],
  [
    'a guest goes off air when the call ends',
    [press('guest'), change(show(), guest), change(hungUp, guest)],
    undefined,
  ],
  [
    'a guest who signs out has left the call',
    [press('guest'), change(show(), guest), change(show(), { ...guest, uid: undefined })],
    guestLeft,
  ],
  [
    'the next user of a guest’s device is not filmed',
    [enter('opened', show(), { ...guest, uid: 'zoe' }), change(show(), { ...guest, uid: 'zoe' })],
    guestLeft,
  ],
  [
    'a guest who closes the last room has left the call',
    [press('guest'), change(show(), guest), close],
    guestLeft,
  ],
  [
    'a guest who reopens the show before the server has ended the call has still left it',
    [press('guest'), close, enter('opened', show(), guest), change(show(), guest)],
    guestLeft,
  ],
  [
    'a guest who has left is off air once the server has ended the call',
    [press('guest'), close, ended],
    undefined,
  ],
  [
    'a guest who left can answer the next call before the server has ended the previous one',
    [press('guest'), mute(false), close, press('guest'), ended],
    { ...guestLeft, state: 'asked' },
  ],
])('%s', (_, events, onAir) => {
  expect(events.reduce(onAirReducer, undefined as OnAir | undefined)).toEqual(onAir);
});
