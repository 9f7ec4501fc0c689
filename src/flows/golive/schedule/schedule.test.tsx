import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { createElement } from 'react';
import { Alert } from 'react-native';
import type { ActiveEventTemplate } from '@/flows/golive/events/ActiveEventTemplate';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { uploadFile } from '@/services/uploads/uploadFile';
import { Timestamp } from '@/wire/values';
import type { ScheduleShowFormValue, ShowReviewParams } from './ScheduleParamList';
import { ScheduleShowReviewPage } from './ScheduleShowReviewPage';
import { useScheduleShowForm } from './useScheduleShowForm';

const mockCreate = jest.fn();
const mockOpen = jest.fn();
const mockPage = { isFocused: jest.fn() };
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
jest.mock('./useOpenOverHome', () => ({ useOpenOverHome: () => mockOpen }));
jest.mock('@/components/playback/Film', () => ({ Film: () => null }));
jest.mock('@react-navigation/elements', () => ({ useHeaderHeight: () => 64 }));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockPage }));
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
  ['with both files, a title and a date', {}, true],
  ['without a video', { video: '' }, false],
  ['without a cover', { cover: '' }, false],
  ['without a title', { title: '' }, false],
  ['without a date', { date: undefined }, false],
])('the form %s', (_, changes, isComplete) => {
  const { result } = renderHook(() => useScheduleShowForm({}));
  act(() => result.current.updateAll({ ...show, ...changes }));
  expect(result.current.allValid).toBe(isComplete);
});

test('the chosen event is judged again whenever the date moves', () => {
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

describe('the review', () => {
  const review = (changes: Partial<ShowReviewParams> = {}) =>
    render(createElement(ScheduleShowReviewPage.component, { ...show, ...changes }));
  const confirm = () =>
    act(async () => {
      fireEvent.press(screen.getByText('Confirm'));
      await sleep(20);
    });
  beforeEach(() => {
    jest.clearAllMocks();
    mockPage.isFocused.mockReturnValue(true);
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
    review(changes);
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
    expect(mockOpen).toHaveBeenCalledWith('upcoming_show_new');
  });

  test('announces nothing for a time that has passed meanwhile', async () => {
    review({ date: new Date(Date.now() - 1000) });
    await confirm();
    expect(alert.mock.calls[0]).toContain('This time has passed. Please choose a later one.');
    expect([mockCreate, jest.mocked(uploadFile)].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  });

  test('counts the upload of the video, tells of a failure, and leaves alone who has gone', async () => {
    let fail = (_error: Error) => {};
    jest.mocked(uploadFile).mockImplementation(({ type, onProgressChanged }) => {
      onProgressChanged?.(type === 'video' ? 0.416 : 1);
      return new Promise((_, reject) => {
        fail = reject;
      });
    });
    const onSending = jest.fn();
    review({ onSending });
    await confirm();
    expect(screen.getByText('Uploading 42%')).toBeOnTheScreen();
    await act(async () => fail(new Error('No network')));
    expect(onSending.mock.calls).toEqual([[true], [false]]);
    expect(alert.mock.calls[0]).toContain('No network');
    expect(mockCreate).not.toHaveBeenCalled();

    jest.mocked(uploadFile).mockResolvedValue('stored');
    mockPage.isFocused.mockReturnValue(false);
    await confirm();
    expect(mockCreate).toHaveBeenCalledTimes(1);
    expect(mockOpen).not.toHaveBeenCalled();
  });
});
