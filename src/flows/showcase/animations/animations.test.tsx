import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, render } from '@testing-library/react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import type { ShowAnimationRequest } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { Timestamp } from '@/wire/values';
import { AnimationMonitor } from './AnimationMonitor';
import { defaultAvatarGenerator } from './defaultAvatarGenerator';
import { fetchDataURI } from './fetchDataURI';
import { prepareAnimation } from './prepareAnimation';

const hub = createHub();
provideCloud(openClient(hub));

/** React Native has this class built in, Node doesn't. */
class FileReader {
  result = '';
  onload?: () => void;
  async readAsDataURL(file: Blob) {
    this.result = `data:${file.type};base64,${Buffer.from(await file.arrayBuffer()).toString('base64')}`;
    this.onload?.();
  }
}
Object.assign(globalThis, { FileReader });

const played: (string | undefined)[] = [];
const Layer = () => {
  useShowCaseContext().animationsRef.current = {
    play: async (request: ShowAnimationRequest) => {
      if (request.type === 'gift') played.push(request.fromUser.id);
      if (request.type === 'firstTimePurchase') played.push(request.listing?.name);
    },
  };
  return null;
};

const answers = jest.spyOn(globalThis, 'fetch');
const picture = () => Promise.resolve(new Response(new Blob(['face'], { type: 'image/png' })));

test('the first gift is animated immediately, then only the last of those that follow within two seconds', async () => {
  const show = CurrentShow.LiveShow.create({ id: 'kiln' } as Partial<LiveStream> as LiveStream);
  const give = async (collection: string, from: string, more = {}) => {
    const createdAt = Timestamp.fromMillis(Date.now() + 5);
    await act(async () => {
      const people = { fromUser: { id: from }, toUser: { id: 'host' } };
      hub.documents.add(`liveStreams/kiln/${collection}`, { createdAt, ...people, ...more });
      await new Promise((resolve) => setTimeout(resolve, 50));
    });
  };
  await give('gifts', 'earlier');
  render(
    nest(
      <CurrentShowProvider show={show} />,
      <ShowCaseNavigatorProvider />,
      <>
        <Layer />
        <AnimationMonitor />
      </>,
    ),
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  for (const giver of ['ann', 'bo', 'cy']) await give('gifts', giver);
  expect(played).toEqual(['ann']);
  const seller = { storeFrontName: 'Moss & Clay' };
  await give('purchases', '', { isFirstPurchaseFromSeller: true, seller, buyer: {} });
  await act(() => new Promise((resolve) => setTimeout(resolve, 2000)));
  expect(played).toEqual(['ann', 'Moss & Clay', 'cy']);
});

test('avatars and names are inserted into a copy of the animation template', async () => {
  answers.mockImplementation(picture);
  const prepare = async (firstName: string) => {
    const fromUser = { firstName, lastName: 'Lee', avatar: `https://pictures/${firstName}` };
    const layers = await prepareAnimation({ type: 'gift', fromUser, toUser: { firstName: 'Bo' } });
    return JSON.stringify(layers.at(-1)?.source);
  };
  const first = await prepare('Ann');
  const second = await prepare('Cy');
  expect(first).toContain('Ann L.');
  expect(second).toContain('Cy L.');
  expect(second).not.toMatch(/Ann L\.|_NAME/);
  expect(JSON.parse(second).assets.map(({ p }: { p: string }) => p.slice(0, 15))).toEqual(
    Array(3).fill('data:image/png;'),
  );
});

test('an avatar is requested again after a failed request, and cached after a successful one', async () => {
  answers.mockRejectedValueOnce(new Error('lost')).mockImplementation(picture);
  await expect(fetchDataURI('https://pictures/ann')).rejects.toThrow('lost');
  const fetched = await fetchDataURI('https://pictures/ann');
  expect(fetched).toMatch(/^data:image\/png;base64,/);
  const calls = answers.mock.calls.length;
  await fetchDataURI('https://pictures/ann');
  expect(answers).toHaveBeenCalledTimes(calls);
});

test('a missing avatar is replaced by initials', () => {
  expect(defaultAvatarGenerator('Ann', 'Lee', '#00AA55')).toMatch(
    /\?name=A%20L&size=128&background=%2300AA55&color=fff$/,
  );
});
