import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { errorResponse } from '@backend/rest/refusal';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { seedMarket } from '@backend/seed';
import { createClipsService } from '@backend/server/clipsService';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { AppState } from 'react-native';
import type { RootStackParamList } from '@/components/navigation/routes';
import { provideCloud } from '@/services/cloud';
import { type AlertButton, openDialog } from '@/services/errors/openDialog';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { putFile } from '@/services/uploads/putFile';
import { clipSearchResultItemToKesClipVideoInfo } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';
import { getClipsBySellerId } from '@/services/videos/clipsApi';
import KesClipFlowContent from './KesClipFlowContent';

const mockCompress = jest.fn();
jest.mock('react-native-compressor', () => ({ Video: { compress: mockCompress } }));
jest.mock('@/services/uploads/putFile');
jest.mock('@/components/playback/Video', () => ({ Video: 'Video' }));
jest.mock('@/components/layout/useIsMobileLayout', () => ({ useIsMobileLayout: () => true }));
jest.mock('@/appComponents/login/useWithLogin', () => ({ useWithLogin: (action: unknown) => action }));
// Every dialog is answered with its last button, "Cancel".
jest.mock('@/services/errors/openDialog', () => ({
  openDialog: jest.fn((_title, _message, buttons: AlertButton[]) => buttons.at(-1)?.onPress?.()),
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/environment', () => {
  process.env.EXPO_PUBLIC_LOCAL_BACKEND = 'http://localhost';
  return jest.requireActual('@/services/environment');
});
AppState.currentState = 'active';

const SELLER = 'mossandclay';
const hub = createHub();
seedMarket(hub, { mediaUrl: 'http://localhost/media', now: Date.now() });
const window = provideCloud(openClient(hub));
let storeFile: (() => void) | undefined;
const askClips = createClipsService(hub, {
  sign: ({ name, onStored }) => {
    storeFile = onStored;
    return { uploadFileUrl: 'http://localhost/put', cdnUrl: 'http://localhost', path: `/files/${name}` };
  },
});
routeFetchToHub(hub);
const askApi = globalThis.fetch;
let failing: string | undefined;
const sent: { url: string; body: string }[] = [];
globalThis.fetch = async (input, init) => {
  const url = String(input);
  sent.push({ url, body: String(init?.body) });
  if (failing && url.endsWith(failing)) return Response.json({ error: { message: 'Down' } }, { status: 400 });
  return url.includes('/clips/')
    ? askClips(new Request(url, init)).catch(errorResponse)
    : askApi(input, init);
};

const Root = createStackNavigator<RootStackParamList>();
const navigation = createNavigationContainerRef<RootStackParamList>();
const openPages = () => navigation.getRootState()?.routes.map(({ name }) => name);
const alerts = () => jest.mocked(openDialog).mock.calls.map(([text]) => text);
const press = async (name: string | RegExp, role = 'button') => {
  const control = await screen.findByRole(role, { name });
  await act(async () => fireEvent.press(control));
};
const name = async (title: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText('Clip Title'), title);
const clips = async () =>
  (await getClipsBySellerId(SELLER)).items.map(clipSearchResultItemToKesClipVideoInfo);

/** The pages that were open at each call of `onDone`. */
const told: unknown[] = [];
const onDone = () => told.push(openPages());
const hasEnded = () => waitFor(() => expect(told).toEqual([['home', 'storefront']]));
const open = async (route: 'createKesClip' | 'editKesClip', params?: object) => {
  render(
    <ServiceFactoryProvider>
      <Suspense>
        <NavigationContainer
          ref={navigation}
          initialState={{ routes: [{ name: 'home' }, { name: 'storefront' }] }}
        >
          <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Root.Screen name="home">{() => null}</Root.Screen>
            <Root.Screen name="storefront">{() => null}</Root.Screen>
            <Root.Screen name={route}>{(page) => <KesClipFlowContent {...page.route.params} />}</Root.Screen>
          </Root.Navigator>
        </NavigationContainer>
      </Suspense>
    </ServiceFactoryProvider>,
  );
  await act(async () => navigation.dispatch({ type: 'PUSH', payload: { name: route, params } }));
};
const create = (isUnsaved = false) =>
  open('createKesClip', { screen: '_clipInfo', params: { videoUri: 'file:///Take.MOV', isUnsaved, onDone } });
const post = async (title: string) => {
  await name(title);
  await press('Next');
  await press('Done');
};

beforeAll(() => window.auth.signInWithCustomToken(hub.accounts.customToken(SELLER)));
const mend = () => {
  failing = undefined;
  jest.mocked(putFile).mockImplementation(async () => {
    storeFile?.();
    return true;
  });
};
beforeEach(() => {
  jest.clearAllMocks();
  told.length = sent.length = 0;
  mockCompress.mockResolvedValue('file:///small.mp4');
  mend();
});

test('a seller posts a private clip with the last five selected products, and no page’s params contain the token', async () => {
  await create();
  await name('   ');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await name(' Wet clay ');
  fireEvent(screen.getByRole('switch'), 'accessibilityTap');
  const products = (await screen.findAllByRole('checkbox'))
    .slice(0, 6)
    .map(({ props }) => props.accessibilityLabel);
  expect(products).toHaveLength(6);
  for (const product of products) await press(product, 'checkbox');
  await press('Select More');
  await press('Cancel');
  await press('Next');
  expect(JSON.stringify(navigation.getRootState())).not.toMatch(/token/i);
  await press('Done');
  await hasEnded();

  const madePublic = JSON.parse(sent.at(-1)?.body ?? '');
  const [clip] = await clips();
  expect(clip).toMatchObject({ videoTitle: ' Wet clay ', visibility: 'private', author: { id: SELLER } });
  expect(clip?.status).not.toBe('uploading');
  expect(clip?.listings?.map((listing) => listing?.name)).toEqual(products.slice(1));
  expect(madePublic).toEqual({
    listingIds: clip?.listings?.map((listing) => listing?.id),
  });
  expect(jest.mocked(putFile).mock.calls).toEqual([
    [expect.objectContaining({ localFileUri: 'file:///small.mp4', contentType: 'video/quicktime' })],
  ]);
  expect(alerts()).toEqual([]);
});

test('an edit starts with the stored values, and saves relative paths and the original date', async () => {
  const video = (await clips()).find(({ id }) => id === 'glaze-in-the-sun');
  await open('editKesClip', { screen: '_clipInfo', params: { video, onDone } });
  expect(await screen.findByDisplayValue('Harbor Blue in the morning sun')).toBeTruthy();
  await post('Blue');
  await hasEnded();
  const { metaData } = JSON.parse(sent.find(({ url }) => url.endsWith('/updateMedia'))?.body ?? '');
  expect(metaData).toMatchObject({
    videoURL: '/media/clips/glaze-in-the-sun.mp4',
    createdAt: { ...video?.createdAt },
  });
  expect((await clips()).find(({ id }) => id === video?.id)).toMatchObject({
    videoTitle: 'Blue',
    visibility: 'public',
    createdAt: video?.createdAt,
    videoURL: video?.videoURL,
    listings: [{ id: 'speckled-mug' }],
  });
});

test.each<[what: string, breakIt: () => unknown, alerts: string[], goesOn: boolean]>([
  ['the upload request', () => (failing = '/upload'), ['Down'], false],
  [
    'the file transfer',
    () => jest.mocked(putFile).mockResolvedValue(false),
    ['Error upload video file'],
    false,
  ],
  ['the status update', () => (failing = '/updateMedia'), ['Down'], true],
  ['the sync', () => (failing = ':sync'), [], true],
  ['the compression', () => mockCompress.mockRejectedValue(new Error('No codec')), [], true],
])(
  'if %s fails, the clip is still posted once, after a retry if necessary',
  async (_what, breakIt, expected, goesOn) => {
    const storedClips = () => hub.documents.list('clips').length;
    const before = storedClips();
    breakIt();
    await create();
    await post('Wet clay');
    if (!goesOn) {
      await screen.findByRole('button', { name: /click here to retry/ });
      expect([openPages(), told]).toEqual([['home', 'storefront', 'createKesClip'], []]);
      await waitFor(() => expect(storedClips()).toBe(before));
      mend();
      await press(/click here to retry/);
    }
    await hasEnded();
    expect(alerts()).toEqual(expected);
    expect(sent.filter(({ body }) => body.includes('listingIds'))).toHaveLength(1);
    expect(storedClips() - before).toBe(1);
  },
);

test('a video whose upload succeeded without a response is posted only once', async () => {
  const before = hub.documents.list('clips').length;
  jest.mocked(putFile).mockImplementation(async () => {
    storeFile?.();
    return false;
  });
  failing = '/deleteMedia';
  await create();
  await post('Twice');
  await screen.findByRole('button', { name: /click here to retry/ });
  mend();
  await press(/click here to retry/);
  await hasEnded();
  await waitFor(() => expect(hub.documents.list('clips')).toHaveLength(before + 1));
});

test('a failed edit keeps the typed text, and can be sent again', async () => {
  failing = ':sync';
  await open('editKesClip', { screen: '_clipInfo', params: { video: (await clips())[0], onDone } });
  await post('Blue');
  await screen.findByRole('button', { name: /click here to retry/ });
  for (let page = 0; page < 2; page++) await act(async () => navigation.goBack());
  await screen.findByDisplayValue('Blue');
  mend();
  await post('Green');
  await hasEnded();
  expect([alerts().length, (await clips())[0]?.videoTitle]).toEqual([1, 'Green']);
});

test('after a failed upload, the browser’s Forward restores the clip, and a press retries the upload', async () => {
  failing = '/upload';
  await create();
  await post('Late clay');
  await screen.findByRole('button', { name: /click here to retry/ });
  const brokenOff = navigation.getRootState();
  await act(async () => navigation.dispatch({ type: 'POP_TO', payload: { name: 'storefront' } }));
  await hasEnded();
  mend();
  sent.length = told.length = 0;
  await act(async () => navigation.resetRoot(brokenOff));
  await screen.findByRole('button', { name: /click here to retry/ });
  expect(sent.filter(({ url }) => url.endsWith('/upload'))).toEqual([]);
  await press(/click here to retry/);
  await hasEnded();
  expect((await clips())[0]?.videoTitle).toBe('Late clay');
});

const look = () => press('Select More').then(() => press('Skip'));
const choose = async () => fireEvent.press((await screen.findAllByRole('checkbox'))[0] as never);
test.each<[what: string, isUnsaved: boolean, change: () => Promise<unknown>, questions: string[]]>([
  ['a video from the library', false, look, []],
  ['a newly recorded video', true, look, ['Discard your changes?']],
  ['a title', false, () => name('Wet clay'), ['Discard your changes?']],
  ['a product', false, choose, ['Discard your changes?']],
])(
  'leaving a clip with %s asks first only if something would be lost',
  async (_what, isUnsaved, change, questions) => {
    await create(isUnsaved);
    await change();
    await act(async () => navigation.goBack());
    expect(alerts()).toEqual(questions);
    expect(openPages()).toHaveLength(questions.length ? 3 : 2);
  },
);

test('a clip that is posted again during its upload can be retried if the upload fails', async () => {
  let arrive = (_isStored: boolean) => {};
  jest.mocked(putFile).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  await create();
  await name('Wet clay');
  const form = navigation.getRootState();
  await press('Next');
  await press('Done');
  await waitFor(() => expect(putFile).toHaveBeenCalled());
  // The browser can go back by several pages at once.
  await act(async () => navigation.resetRoot(form));
  await press('Next');
  await press('Done');
  expect(screen.getByRole('status')).toHaveTextContent('Uploading...');
  await act(async () => arrive(false));
  await screen.findByRole('button', { name: /click here to retry/ });
});

test('an upload blocks Back but not other pages, closes only its own page, and is not repeated by Forward', async () => {
  let arrive = (_isStored: boolean) => {};
  jest.mocked(putFile).mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  await create();
  await post('Wet clay');
  await waitFor(() => expect(putFile).toHaveBeenCalled());
  await act(async () => navigation.goBack());
  expect(screen.getByRole('status')).toHaveTextContent('Uploading...');
  const uploading = navigation.getRootState();
  await act(async () => navigation.dispatch({ type: 'POP_TO', payload: { name: 'storefront' } }));
  storeFile?.();
  arrive(true);
  await hasEnded();

  // The browser's Forward restores the pages like this.
  await act(async () => navigation.resetRoot(uploading));
  expect(openPages()).toEqual(['home', 'storefront']);
  expect(sent.filter(({ url }) => url.endsWith('/upload'))).toHaveLength(1);
});

test.each([
  ['editKesClip', undefined, 'home'],
  ['editKesClip', { screen: '_clipInfo', params: 'video' }, 'home'],
  ['createKesClip', undefined, '_selectVideoForClip'],
  ['createKesClip', { screen: '_uploadOrUpdateClip' }, '_selectVideoForClip'],
] as const)(
  '%s opened by a URL with the params %j posts nothing and ends on %s',
  async (route, params, end) => {
    await open(route, params);
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(end));
    expect(sent).toEqual([]);
  },
);
