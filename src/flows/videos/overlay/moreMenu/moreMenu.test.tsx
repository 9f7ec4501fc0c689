import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { type AnyVideo, AnyVideoType, ClipFileType } from '@/domain/anyVideo/AnyVideo';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { openDialog } from '@/services/errors/openDialog';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { clipsChanged$ } from '@/services/videos/clipsChanged$';
import { MoreAction } from './MoreAction';

const mockHappened: string[] = [];
const mockChoose = jest.fn<string | undefined, [string[]]>();
jest.mock('@expo/react-native-action-sheet', () => ({
  useActionSheet: () => ({
    showActionSheetWithOptions: ({ options }: { options: string[] }, choose: (index: number) => void) =>
      choose(options.indexOf(mockChoose(options) ?? 'Cancel')),
  }),
}));
jest.mock('@/services/errors/openDialog', () => ({ openDialog: jest.fn() }));
jest.mock('@/components/navigation/useAppModalNavigation', () => ({ useAppModalNavigation: () => ({}) }));
jest.mock('@/components/navigation/useSafeNavBack', () => ({
  useSafeNavBack: () => () => mockHappened.push('player closed'),
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const answerRest = globalThis.fetch;

/** Records the title of each dialog, and presses its first button. */
jest.mocked(openDialog).mockImplementation((title, _message, [first]) => {
  mockHappened.push(title);
  first?.onPress?.();
});
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(50);
  });
const signInAs = (uid: string) =>
  after(() => window.auth.signInWithCustomToken(hub.accounts.customToken(uid)));

const ann = { id: 'ann', storeFrontName: 'Moss' };
const of = (id: string) => ({ key: id, id, author: ann, videoURL: `${id}.mp4` });
const clip: AnyVideo = { ...of('glaze'), type: AnyVideoType.Clips, clipId: 'glaze' };
const shopClip: AnyVideo = { ...clip, fileType: ClipFileType.ShopifyClips };
const review: AnyVideo = { ...of('vase'), type: AnyVideoType.Review, messageId: 'vase' };
const thanks: AnyVideo = { ...of('thanks'), type: AnyVideoType.ThankYou, messageId: 'thanks' };
const live: AnyVideo = { ...of('kiln'), type: AnyVideoType.LiveStream, liveStreamId: 'kiln' };

const showButton = (video: AnyVideo, editable = true) => {
  render(
    <ServiceFactoryProvider>
      <Suspense>
        <MoreAction video={video} editable={editable} onDeleted={() => mockHappened.push('list told')} />
      </Suspense>
    </ServiceFactoryProvider>,
  );
  return after(() => {});
};
const press = () => after(() => fireEvent.press(screen.getByLabelText('More')));

beforeEach(() => {
  for (const uid of ['ann', 'bo']) {
    hub.accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
  }
  for (const [id, purpose] of [
    ['vase', 'review'],
    ['thanks', 'thankYou'],
  ] as const)
    documents.set(`messages/${id}`, { purpose, available: true, userIdFrom: 'ann' });
  for (const { id } of documents.list('reports')) documents.delete(`reports/${id}`);
  mockHappened.length = 0;
  mockChoose.mockReset();
});
afterEach(() => after(() => window.auth.signOut()));

describe('the menu of', () => {
  test.each<[who: string, uid: string | undefined, video: AnyVideo, editable: boolean, titles: string]>([
    ['the owner of a clip', 'ann', clip, true, 'Edit Delete'],
    ['the author of a review', 'ann', review, true, 'Edit Delete'],
    ['the author of a thank-you', 'ann', thanks, true, 'Delete'],
    ['the owner outside their own list', 'ann', clip, false, ''],
    ['the host of a live show', 'ann', live, true, ''],
    ['a viewer of a clip', 'bo', clip, true, 'Report'],
    ['a viewer of a live show', 'bo', live, false, 'Report'],
    ["a viewer of an outside shop's clip", 'bo', shopClip, true, ''],
    ['a visitor', undefined, review, false, 'Report'],
  ])('%s', async (_who, uid, video, editable, titles) => {
    if (uid) await signInAs(uid);
    await showButton(video, editable);
    if (!titles) return expect(screen.queryByLabelText('More')).toBeNull();
    await press();
    expect(mockChoose).toHaveBeenCalledWith([...titles.split(' '), 'Cancel']);
  });
});

test('a review that its author deletes is no longer available', async () => {
  await signInAs('ann');
  await showButton(review);
  mockChoose.mockReturnValue('Delete');
  await press();
  expect(documents.get('messages/vase')).toMatchObject({ available: false });
  expect(mockHappened).toEqual(['Are you sure?', 'player closed', 'list told']);
});

test('the player closes only after the server has deleted the clip', async () => {
  const subscription = clipsChanged$.subscribe(() => mockHappened.push('clips load anew'));
  const status = [500, 200];
  globalThis.fetch = async (input, init) =>
    String(input).endsWith('/deleteMedia')
      ? new Response('', { status: status.shift() })
      : answerRest(input, init);
  await signInAs('ann');
  await showButton(clip);
  mockChoose.mockReturnValue('Delete');
  await press();
  expect(mockHappened.splice(0)).toEqual([
    'Are you sure?',
    'The video could not be deleted. Please try again later.',
  ]);
  await press();
  expect(mockHappened).toEqual(['Are you sure?', 'player closed', 'clips load anew', 'list told']);
  subscription.unsubscribe();
  globalThis.fetch = answerRest;
});

test('a report is saved with its reason and the reported video', async () => {
  await signInAs('bo');
  await showButton(clip);
  mockChoose.mockReturnValueOnce('Report').mockReturnValueOnce('Spam');
  await press();
  expect(documents.list('reports').map(({ data }) => data)).toMatchObject([
    {
      reporterId: 'bo',
      targetId: 'ann',
      reason: 'spam',
      reportFrom: { documentType: 'VideoClip', documentId: 'glaze' },
      reportContent: { contentType: 'VideoClip', documentId: 'glaze', content: 'glaze.mp4' },
    },
  ]);
  expect(mockHappened).toEqual(['Thank you for your report, we will process it shortly']);
});
