import { lastValueFrom, of } from 'rxjs';
import { withDemoHost } from './withDemoHost';

const mockPicture$ = of({});
jest.mock('./demoHost', () => ({ drawDemoHost$: () => mockPicture$ }));

test.each([
  ['is shown alone', 'demo-ines', [], null, ['demo-ines']],
  ['is shown beside a guest', 'demo-ines', ['mia phone'], null, ['mia phone', 'demo-ines']],
  ['is shown in the guest’s own window', 'demo-ines', [], 'mia phone', ['demo-ines']],
  ['is replaced by the real seller', 'demo-ines', ['ines desk'], null, ['ines desk']],
  ['is hidden in the seller’s own window', 'demo-ines', [], 'ines desk', []],
  ['is not shown in other channels', 'video-kiln', [], null, []],
])('the demo host %s', async (_, channel, others, own, seen) => {
  const people = others.map((account) => ({ account, stream: {} as MediaStream }));
  const streamers = await lastValueFrom(withDemoHost(channel, of(people), of(own)));
  expect(streamers.map(({ account }) => account)).toEqual(seen);
});
