import { lastValueFrom, of } from 'rxjs';
import { withDemoHost } from './withDemoHost';

const mockPicture$ = of({});
jest.mock('./demoHost', () => ({ drawDemoHost$: () => mockPicture$ }));

test.each([
  ['stands alone', 'demo-ines', [], null, ['demo-ines']],
  ['stays beside a guest', 'demo-ines', ['mia phone'], null, ['mia phone', 'demo-ines']],
  ['stays in the window of the guest', 'demo-ines', [], 'mia phone', ['demo-ines']],
  ['gives way to the seller', 'demo-ines', ['ines desk'], null, ['ines desk']],
  ['is gone in the window of the seller', 'demo-ines', [], 'ines desk', []],
  ['is in no other channel', 'video-kiln', [], null, []],
])('the drawn host %s', async (_, channel, others, own, seen) => {
  const people = others.map((account) => ({ account, stream: {} as MediaStream }));
  const streamers = await lastValueFrom(withDemoHost(channel, of(people), of(own)));
  expect(streamers.map(({ account }) => account)).toEqual(seen);
});
