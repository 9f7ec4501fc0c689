import { createHub } from '@backend/hub/hub';
import { directTransport } from '@/services/cloud/local/directTransport';
import { createLocalCloud } from '@/services/cloud/local/localCloud';
import { PeerCalls } from './peerCalls';

/** A fake of `PeerCall` without a browser, which keeps the texts that it gets. */
class FakeCall {
  isOpen = true;
  answered = '';
  sent = '';
  readonly stream = {} as MediaStream;
  constructor(readonly fail: () => void) {}
  async offer(stream: MediaStream) {
    this.sent = stream.id;
    return `offer of ${stream.id}`;
  }
  async answer(offer: string) {
    return `answer to ${offer}`;
  }
  async accept(answer: string) {
    this.answered = answer;
  }
  async replace(stream: MediaStream) {
    this.sent = stream.id;
  }
  hangUp() {
    this.isOpen = false;
  }
}

const camera = (id: string) => ({ id }) as MediaStream;
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

const hub = createHub();
const openWindow = async (channel: string) => {
  const transport = directTransport(hub);
  const cloud = createLocalCloud(transport);
  const made: FakeCall[] = [];
  const calls = new PeerCalls(channel, cloud.connection, (onFailed) => {
    const call = new FakeCall(onFailed);
    made.push(call);
    return call;
  });
  await cloud.connection.join(channel);
  return {
    transport,
    calls,
    leave: () => cloud.connection.leave(channel),
    sees: () => calls.streamers$.value.map(({ account }) => account),
    openCalls: () => made.filter(({ isOpen }) => isOpen),
  };
};

test('early and late viewers see a broadcaster until the broadcast stops or the connection closes', async () => {
  const early = await openWindow('show');
  const host = await openWindow('show');
  host.calls.publish({ account: 'anna', stream: camera('front') });
  const late = await openWindow('show');
  await settle();
  expect([early.sees(), late.sees(), host.sees()]).toEqual([['anna'], ['anna'], []]);
  expect(host.openCalls().map(({ answered }) => answered)).toEqual([
    'answer to offer of front',
    'answer to offer of front',
  ]);

  host.calls.publish({ account: 'anna', stream: camera('back') });
  expect(host.openCalls().map(({ sent }) => sent)).toEqual(['back', 'back']);

  await late.leave();
  await settle();
  expect(host.openCalls()).toHaveLength(1);

  host.calls.publish(null);
  await settle();
  expect([early.sees(), early.openCalls(), host.openCalls()]).toEqual([[], [], []]);

  host.calls.publish({ account: 'anna', stream: camera('front') });
  await settle();
  expect(early.sees()).toEqual(['anna']);
  host.transport.close();
  await settle();
  expect([early.sees(), early.openCalls()]).toEqual([[], []]);
});

test('two broadcasters see each other, and a viewer sees both', async () => {
  const [anna, ben, viewer] = [await openWindow('duet'), await openWindow('duet'), await openWindow('duet')];
  anna.calls.publish({ account: 'anna', stream: camera('a') });
  ben.calls.publish({ account: 'ben', stream: camera('b') });
  await settle();
  expect([anna.sees(), ben.sees(), viewer.sees().sort()]).toEqual([['ben'], ['anna'], ['anna', 'ben']]);
});

test('a broadcaster calls the viewers again after a lost connection', async () => {
  const host = await openWindow('storm');
  const viewer = await openWindow('storm');
  host.calls.publish({ account: 'anna', stream: camera('front') });
  await settle();
  host.transport.cut();
  await settle();
  expect(viewer.sees()).toEqual([]);
  host.transport.mend();
  await settle();
  expect(viewer.sees()).toEqual(['anna']);
  expect([host.openCalls(), viewer.openCalls()].map(({ length }) => length)).toEqual([1, 1]);
});

test('a viewer sees a broadcaster again after a quick restart or a failed call', async () => {
  const host = await openWindow('tunnel');
  const viewer = await openWindow('tunnel');
  host.calls.publish({ account: 'anna', stream: camera('first') });
  host.calls.publish(null);
  host.calls.publish({ account: 'anna', stream: camera('second') });
  await settle();
  expect(host.openCalls().map(({ answered }) => answered)).toEqual(['answer to offer of second']);

  jest.useFakeTimers();
  host.openCalls()[0]?.fail();
  expect(host.openCalls()).toEqual([]);
  jest.advanceTimersByTime(1000);
  jest.useRealTimers();
  await settle();
  expect(viewer.sees()).toEqual(['anna']);
  expect([host.openCalls(), viewer.openCalls()].map(({ length }) => length)).toEqual([1, 1]);
});
