import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import type { ActiveEventTemplate } from '@/flows/golive/events/ActiveEventTemplate';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { uploadFile } from '@/services/uploads/uploadFile';
import { Timestamp } from '@/wire/values';
import type { ScheduleShowFormValue } from './ScheduleParamList';
import { ScheduleShowReviewPage } from './ScheduleShowReviewPage';
import { useScheduleShowForm } from './useScheduleShowForm';

const mockCreate = jest.fn();
jest.mock('@/services/uploads/uploadFile');
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({
    upcomingShowService: { upcomingShowApiControllerCreateUpcomingShowBySeller: mockCreate },
  }),
}));
jest.mock('@/services/session/requireUserId', () => ({ requireUserId: () => 'mia' }));
jest.mock('@/services/session/useCurrentUserProfile', () => ({
  useCurrentUserProfile: () => ({ userType: 'verifiedSeller' }),
}));
jest.mock('@/components/playback/Video', () => ({ Video: () => null }));
provideCloud(openClient(createHub()));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const may = (day: number) => new Date(Date.UTC(2040, 4, day));
const weekend = {
  event: { id: 'market' },
  template: {
    id: 'weekend',
    name: 'Weekend stalls',
    startedAfter: Timestamp.fromDate(may(4)),
    endedBefore: Timestamp.fromDate(may(7)),
  },
} as unknown as ActiveEventTemplate;
const show: ScheduleShowFormValue = {
  video: 'film.mp4',
  cover: 'cover.jpg',
  title: 'Bears',
  date: may(5),
  practiceMode: false,
  event: [],
};

test.each<[string, object, boolean]>([
  ['complete with both files, a title and a date', {}, true],
  ['incomplete without a video', { video: '' }, false],
  ['incomplete without a cover', { cover: '' }, false],
  ['incomplete without a title', { title: '' }, false],
  ['incomplete without a date', { date: undefined }, false],
])('the form is %s', (_, changes, isComplete) => {
  const { result } = renderHook(() => useScheduleShowForm({}));
  act(() => result.current.updateAll({ ...show, ...changes }));
  expect(result.current.allValid).toBe(isComplete);
});

test('the selected event is validated again when the date changes', () => {
  const { result } = renderHook(() => useScheduleShowForm(show));
  act(() => result.current.update.title('Bears'));
  act(() => result.current.update.event([weekend]));
  expect(result.current.valid.event.type).toBe('valid');
  act(() => result.current.update.date(may(8)));
  expect(result.current.valid.event).toMatchObject({ msg: 'Selected event is not within range of the date' });
  expect(result.current.allValid).toBe(false);
  act(() => result.current.update.date(may(5)));
  expect(result.current.allValid).toBe(true);
});

const Stack = createStackNavigator<ParamListBase>();
const navigation = createNavigationContainerRef<ParamListBase>();
const still = { animation: 'none' } as const;
const empty = () => null;
const Flow = () => (
  <Stack.Navigator screenOptions={still}>
    <Stack.Screen name="_newShow">{empty}</Stack.Screen>
    {spreadScreens(Stack.Screen, { _reviewShow: ScheduleShowReviewPage })}
  </Stack.Navigator>
);

describe('the review page', () => {
  const review = async (changes: Partial<ScheduleShowFormValue> = {}) => {
    render(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={still}>
          {['home', 'showcase', 'order'].map((name) => (
            <Stack.Screen key={name} name={name}>
              {empty}
            </Stack.Screen>
          ))}
          <Stack.Screen name="scheduleShow" component={Flow} />
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(async () => navigation.dispatch(StackActions.push('scheduleShow')));
    await act(async () => navigation.dispatch(StackActions.push('_reviewShow', { ...show, ...changes })));
  };
  const confirm = () =>
    act(async () => {
      fireEvent.press(screen.getByText('Confirm'));
      await sleep(20);
    });
  const goBack = () =>
    act(async () => {
      navigation.goBack();
      await sleep(20);
    });
  const openPages = () => navigation.getRootState()?.routes.map(({ name }) => name);
  const opensRoom = () =>
    waitFor(() => {
      expect(openPages()).toEqual(['home', 'showcase']);
      expect(navigation.getCurrentRoute()?.params).toEqual({ urlCode: 'upcoming_show_new' });
    });
  /** Ends the upload of both files. */
  let endUpload = (_failure?: Error) => {};
  const uploadSlowly = () => {
    const ended = new Promise<void>((resolve, reject) => {
      endUpload = (failure) => (failure ? reject(failure) : resolve());
    });
    jest.mocked(uploadFile).mockImplementation(async ({ type, onProgressChanged }) => {
      onProgressChanged?.(type === 'video' ? 0.416 : 1);
      await ended;
      return 'stored';
    });
  };
  beforeEach(() => {
    jest.clearAllMocks();
    mockCreate.mockResolvedValue({ id: 'new' });
    jest.mocked(uploadFile).mockImplementation(async ({ uri }) => `stored/${uri}`);
  });

  test.each<[string, Partial<ScheduleShowFormValue>, object]>([
    [
      'in an event',
      { event: [weekend] },
      { permission: 'all', eventId: 'market', eventTemplateId: 'weekend' },
    ],
    ['for practice', { practiceMode: true }, { permission: 'no-one' }],
  ])('announces a show %s, and opens it', async (_, changes, sent) => {
    await review(changes);
    await confirm();
    expect(mockCreate).toHaveBeenCalledWith({
      sellerId: 'mia',
      createUpcomingShowBySellerDto: {
        title: 'Bears',
        coverImage: 'stored/cover.jpg',
        previewVideoURL: 'stored/film.mp4',
        startsAt: '2040-05-05T00:00:00.000Z',
        ...sent,
      },
    });
    await opensRoom();
  });

  test('does not announce a show whose time has passed', async () => {
    await review({ date: new Date(Date.now() - 1000) });
    await confirm();
    expect(alert.mock.calls[0]).toContain('This time has passed. Please choose a later one.');
    expect([mockCreate, jest.mocked(uploadFile)].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  });

  test('stays open during the upload, and can retry a failed one', async () => {
    uploadSlowly();
    await review();
    await confirm();
    await goBack();
    expect(screen.getByText('Uploading 42%')).toBeOnTheScreen();
    expect(alert).not.toHaveBeenCalled();
    await act(async () => endUpload(new Error('No network')));
    expect(alert.mock.calls[0]).toContain('No network');

    uploadSlowly();
    await confirm();
    await act(async () => endUpload());
    await opensRoom();
    expect(mockCreate).toHaveBeenCalledTimes(1);
  });

  test('opens the show when a user who opened another page during the upload comes back', async () => {
    uploadSlowly();
    await review();
    await confirm();
    const before = navigation.getRootState();
    await act(async () => navigation.dispatch(StackActions.push('order')));
    await act(async () => endUpload());
    expect(openPages()).toEqual(['home', 'scheduleShow', 'order']);
    await goBack();
    await opensRoom();
    // The browser's Forward restores the pages like this.
    await act(async () => navigation.resetRoot(before));
    await opensRoom();
    expect(mockCreate).toHaveBeenCalledTimes(1);
  });
});
