import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { deleteUpcomingShow } from '@/services/shows/deleteUpcomingShow';
import { DeleteShowAction } from './DeleteShowAction';
import { StreamingAction } from './StreamingAction';

const mockRoot = { popToTop: jest.fn(), replace: jest.fn() };
jest.mock('@/components/navigation/useKesNavigation', () => ({ useKesNavigation: () => mockRoot }));
jest.mock('@/services/shows/deleteUpcomingShow');

test('"Resume Streaming" opens the live show that was already started', () => {
  render(<StreamingAction show={{ id: 'tonight', liveStreamId: 'begun' } as UpcomingShow} />);
  fireEvent.press(screen.getByText('Resume Streaming'));
  expect(mockRoot.replace.mock.calls).toEqual([['showcase', { urlCode: 'live_show_begun' }]]);
});

test('a show is deleted a second after its room has closed, and a failure shows an alert', async () => {
  jest.useFakeTimers();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  jest.mocked(deleteUpcomingShow).mockRejectedValue(new Error('No network'));
  const room = render(<DeleteShowAction upcomingShowId="tonight" />);
  fireEvent.press(screen.getByText('Delete Show'));
  expect(mockRoot.popToTop).toHaveBeenCalled();
  room.unmount();
  await act(() => jest.advanceTimersByTimeAsync(999));
  expect(deleteUpcomingShow).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(deleteUpcomingShow).toHaveBeenCalledWith('tonight');
  expect(alert.mock.calls[0]).toContain('No network');
  jest.useRealTimers();
});
