import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import type { CameraRouteParams, MediaPreviewParams } from '@/components/navigation/cameraParams';
import type { RootStackParamList } from '@/components/navigation/routes';
import { openDialog } from '@/services/errors/openDialog';
import { afterFilming } from '@/services/media/afterFilming';
import { PermissionError } from '@/services/uploads/PermissionError';
import { broadcastingEngine$ } from '@/services/video/broadcastingEngine$';
import { flipCamera } from '@/services/video/flipCamera';
import type { VideoEngine } from '@/services/video/videoEngine';
import CameraScreenPage from './CameraScreenPage';
import { formatDuration } from './components/CameraView/formatDuration';
import MediaPreviewPageContent from './preview/MediaPreviewPageContent';

let mockRecording: { resolve(file: object): void; reject(failure: Error): void } | undefined;
let mockRefused: string | undefined;
let mockIsMissing = false;
interface CameraEvents {
  ref: unknown;
  onCameraReady(): void;
  onMountError(): void;
}
const mockAsked: string[] = [];
jest.mock('expo-camera', () => {
  const { useEffect, useImperativeHandle } = require('react');
  const known = async () => ({ granted: false });
  const ask = (device: string) => async () => {
    mockAsked.push(device);
    return { granted: device !== mockRefused };
  };
  const handle = {
    takePictureAsync: async () => ({ uri: 'file:///a.jpg', width: 3, height: 4 }),
    recordAsync: () => new Promise((resolve, reject) => (mockRecording = { resolve, reject })),
    stopRecording: () => mockRecording?.resolve({ uri: 'file:///a.mp4' }),
  };
  return {
    Camera: {
      getCameraPermissionsAsync: known,
      getMicrophonePermissionsAsync: known,
      requestCameraPermissionsAsync: ask('camera'),
      requestMicrophonePermissionsAsync: ask('microphone'),
    },
    CameraView: ({ ref, onCameraReady, onMountError }: CameraEvents) => {
      useImperativeHandle(ref, () => handle);
      useEffect(() => (mockIsMissing ? onMountError() : onCameraReady()), [onCameraReady, onMountError]);
      return null;
    },
  };
});
const mockPick = jest.fn();
const mockCapture = jest.fn();
jest.mock('@/services/uploads/usePickAsset', () => ({ usePickAsset: () => mockPick }));
jest.mock('@/services/uploads/canIgnoreMediaLibraryPermissionError', () => ({
  canIgnoreMediaLibraryPermissionError: () => true,
}));
jest.mock('react-native-view-shot', () => ({ captureRef: mockCapture }));
jest.mock('@/components/playback/Video', () => ({ Video: 'Video' }));
let mockIsMobile = true;
jest.mock('@/components/layout/useIsMobileLayout', () => ({ useIsMobileLayout: () => mockIsMobile }));
jest.mock('@/services/errors/openDialog', () => ({ openDialog: jest.fn() }));
jest.useFakeTimers();
AppState.currentState = 'active';

const Root = createStackNavigator<RootStackParamList>();
const navigation = createNavigationContainerRef<RootStackParamList>();
const openPages = () => navigation.getRootState()?.routes.map(({ name }) => name);
const title = () => (navigation.getCurrentOptions() as { title?: string }).title;
const dialog = jest.mocked(openDialog);
const alerts = () => dialog.mock.calls.map(([text]) => text);
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

const open = async (name: '_camera' | '_mediaPreview', params: CameraRouteParams | MediaPreviewParams) => {
  render(
    <NavigationContainer ref={navigation}>
      <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Root.Screen name="home">{() => null}</Root.Screen>
        <Root.Screen name="_camera">{({ route }) => <CameraScreenPage {...route.params} />}</Root.Screen>
        <Root.Screen name="_mediaPreview">
          {({ route }) => <MediaPreviewPageContent {...route.params} />}
        </Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.dispatch({ type: 'PUSH', payload: { name, params } }));
};
/** For each call of `onSelected`: the photo or video, and the pages that were open then. */
const told: unknown[] = [];
const onSelected: CameraRouteParams['onSelected'] = async (_uri, media) => {
  told.push([media, openPages()]);
  throw new Error('The upload failed');
};

beforeEach(() => {
  jest.clearAllMocks();
  told.length = mockAsked.length = 0;
  mockRefused = mockRecording = undefined;
  mockIsMissing = false;
  mockIsMobile = true;
});
afterEach(() => {
  jest.restoreAllMocks();
  act(() => broadcastingEngine$.next(undefined));
});

test('without confirmation, the camera closes before passing on the photo, and an error there shows an alert', async () => {
  await open('_camera', { type: 'photo', skipConfirmation: true, onSelected });
  await press('Take photo');
  expect(told).toEqual([[{ type: 'photo', uri: 'file:///a.jpg', width: 3, height: 4 }, ['home']]]);
  expect(alerts()).toEqual(['The upload failed']);
});

test('a recording shows its length, can be retaken, and is passed on after confirmation', async () => {
  const onPageViewed = jest.fn();
  await open('_camera', { type: 'video', onSelected, onPageViewed });
  const interrupt = jest.fn();
  void afterFilming(0).then(() => interrupt(openPages()));
  await press('Start recording');
  await wait(3000);
  expect(title()).toBe('Recording...\n00:03');
  jest.setSystemTime(Date.now() + 57_000);
  await wait(1000);
  expect(title()).toBe('Recording...\n01:01');
  await press('Stop recording');
  await press('Retake');
  await wait(2000);
  expect([title(), openPages(), told]).toEqual(['Record', ['home', '_camera'], []]);

  await press('Start recording');
  await press('Stop recording');
  await press('Confirm');
  expect(told).toEqual([[{ type: 'video', uri: 'file:///a.mp4' }, ['home']]]);
  await wait(0);
  expect(interrupt.mock.calls).toEqual([[['home']]]);
  expect(onPageViewed.mock.calls.map(([, phase]) => phase)).toEqual(['camera', 'preview', 'preview']);
});

test('a double press of "Confirm" passes the photo on only once', async () => {
  // On a wide screen the preview keeps the focus until its closing animation has ended.
  mockIsMobile = false;
  await open('_camera', { type: 'photo', onSelected });
  await press('Take photo');
  const confirm = screen.getByRole('button', { name: 'Confirm' });
  await act(async () => {
    fireEvent.press(confirm);
    fireEvent.press(confirm);
  });
  await wait(1000);
  expect([told.length, openPages()]).toEqual([1, ['home']]);
});

test.each([true, false])(
  'leaving a camera with unsaved changes asks first, but confirming a photo does not (phone: %s)',
  async (isMobile) => {
    mockIsMobile = isMobile;
    await open('_camera', { type: 'photo', hasUnsaved: true, onSelected });
    await act(async () => navigation.goBack());
    expect([alerts(), openPages()]).toEqual([['Discard your changes?'], ['home', '_camera']]);
    await press('Take photo');
    await press('Confirm');
    await wait(1000);
    expect([told.length, openPages()]).toEqual([1, ['home']]);
    expect(alerts()).toEqual(['Discard your changes?', 'The upload failed']);
  },
);

test('a failed recording shows an alert, and one that ends after the user has left the camera is ignored', async () => {
  await open('_camera', { type: 'video', onSelected });
  await press('Start recording');
  await act(async () => mockRecording?.reject(new Error('The disk is full')));
  await press('Start recording');
  await act(async () => navigation.goBack());
  await act(async () => mockRecording?.resolve({ uri: 'file:///late.mp4' }));
  expect([alerts(), openPages(), told]).toEqual([['The disk is full'], ['home'], []]);
});

test('the camera can’t be switched while recording', async () => {
  await open('_camera', { type: 'video' });
  await press('Start recording');
  screen.getByRole('button', { name: 'Switch camera', disabled: true });
  await press('Stop recording');
  await press('Retake');
  screen.getByRole('button', { name: 'Switch camera', disabled: false });
});

test('the page shows a spinner while the phone prepares a selected video, and can be left', async () => {
  let finish = (_asset: object) => {};
  mockPick.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)));
  await open('_camera', { type: 'video', onSelected });
  await press('Choose from library');
  screen.getByRole('progressbar', { name: 'Loading' });
  await act(async () => navigation.goBack());
  await act(async () => finish({ cancelled: false, uri: 'file:///late.mov' }));
  expect([openPages(), told]).toEqual([['home'], []]);
});

test.each([
  ['camera', ['camera']],
  ['microphone', ['camera', 'microphone']],
])(
  'a user who denies access to the %s can’t take photos, but can still use the library',
  async (device, asked) => {
    mockRefused = device;
    await open('_camera', { type: 'photo', skipConfirmation: true, onSelected });
    expect(mockAsked).toEqual(asked);
    expect(alerts()).toEqual(['Permission to use camera and microphone is required to use this app.']);
    expect(screen.queryByLabelText('Take photo')).toBeNull();
    screen.getByText(/may not use the camera.*choose a photo from your library/);

    mockPick.mockResolvedValueOnce({ cancelled: true });
    await press('Choose from library');
    expect(openPages()).toEqual(['home', '_camera']);
    mockPick.mockResolvedValueOnce({ cancelled: false, uri: 'file:///b.png', width: 1, height: 2 });
    await press('Choose from library');
    const chosen = { type: 'photo', uri: 'file:///b.png', width: 1, height: 2, isFromLibrary: true };
    expect(told).toEqual([[chosen, ['home']]]);
  },
);

test('the page says so if the device has no camera', async () => {
  mockIsMissing = true;
  await open('_camera', { type: 'video' });
  screen.getByText(/No camera is available.*choose a video from your library/);
  expect(screen.queryByLabelText('Start recording')).toBeNull();
});

test('permission for the library is checked until "Ignore" has worked once', async () => {
  const answer = (text: string) =>
    act(async () => dialog.mock.lastCall?.[2].find((button) => button.text === text)?.onPress?.());
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const refused = new PermissionError('No access');
  for (const failure of [refused, new Error('Still none'), refused]) mockPick.mockRejectedValueOnce(failure);
  mockPick.mockResolvedValue({ cancelled: true });
  await open('_camera', { type: 'photo' });

  await press('Choose from library');
  expect(dialog.mock.lastCall?.[2].map(({ text }) => text)).toEqual(['Go to Settings', 'Ignore', 'Cancel']);
  await answer('Go to Settings');
  expect(openSettings).toHaveBeenCalled();
  await answer('Ignore');
  await press('Choose from library');
  await answer('Ignore');
  await press('Choose from library');
  expect(alerts()).toEqual(['Error', 'Still none', 'Error']);
  expect(mockPick.mock.calls.map(([options]) => options.skipPermissionCheck)).toEqual([
    false,
    true,
    false,
    true,
    true,
  ]);
});

test('a host who is live gets a still of the broadcast, even instead of a video, and the device’s camera stays off', async () => {
  broadcastingEngine$.next({ LocalView: () => null } as unknown as VideoEngine);
  const flipped = jest.fn();
  const flipping = flipCamera.subscribe(flipped);
  await open('_camera', { type: 'video', skipConfirmation: true, onSelected });
  await press('Switch camera');
  flipping.unsubscribe();
  await press('Take photo');
  mockCapture.mockResolvedValueOnce('/cache/still.jpg');
  await press('Take photo');
  expect(alerts()).toEqual(['Unable to take a photo', 'The upload failed']);
  expect([mockAsked, flipped.mock.calls.length]).toEqual([[], 1]);
  expect(told).toEqual([[{ type: 'photo', uri: 'file:///cache/still.jpg', width: 0, height: 0 }, ['home']]]);
});

test('the preview has only the controls it was given, keeps them if its video fails, and stays open', async () => {
  const [onRetake, onClose] = [jest.fn(), jest.fn()];
  await open('_mediaPreview', {
    type: 'video',
    url: 'broken.mp4',
    retakeButtonText: 'Again',
    onRetake,
    onClose,
  });
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  fireEvent(screen.UNSAFE_getByProps({ uri: 'broken.mp4' }), 'stateChange', { status: 'error' });
  expect([screen.queryByLabelText('Loading'), screen.queryByLabelText('Confirm')]).toEqual([null, null]);
  fireEvent.press(screen.getByText('Again'));
  await press('Close');
  expect([onRetake.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1]);
  expect(openPages()).toEqual(['home', '_mediaPreview']);
});

test('a photo that can’t be displayed can be retaken, but not confirmed', async () => {
  const onConfirm = jest.fn();
  await open('_mediaPreview', { type: 'photo', url: 'broken.jpg', onConfirm, onRetake: jest.fn() });
  screen.getByRole('button', { name: 'Confirm' });
  act(() => void fireEvent(screen.UNSAFE_getByProps({ source: 'broken.jpg' }), 'error'));
  screen.getByText("This picture can't be shown. Please choose another one.");
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
  screen.getByRole('button', { name: 'Retake' });
});

test.each([
  [59.6, '01:00'],
  [3605, '00:05'],
])('%d seconds are shown as %s', (seconds, text) => expect(formatDuration(seconds)).toBe(text));
