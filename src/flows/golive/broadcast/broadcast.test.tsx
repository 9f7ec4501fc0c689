import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Alert, Text } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { SlotContent } from '@/components/layout/Slot';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { kHostHasPaused } from '@/domain/show/isPaused';
import type { LiveStream } from '@/domain/show/LiveStream';
import { EndShowAction } from '@/flows/golive/hostActions/EndShowAction';
import { AuctionContext, type AuctionContextProps } from '@/flows/showcase/auction/context/AuctionContext';
import { broadcastSettingsKey } from '@/flows/showcase/video/broadcastSettingsKey';
import BroadcastSettingsPageContent from './BroadcastSettingsPageContent';
import PauseLiveStreamPage from './PauseLiveStreamPage';

const mockPause = jest.fn();
const mockResume = jest.fn();
const mockFinish = jest.fn();
const mockRoot = { pop: jest.fn(), isFocused: jest.fn() };
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({
    livestreamsService: {
      liveStreamApiControllerPauseLiveStream: mockPause,
      liveStreamApiControllerResumeLiveStream: mockResume,
      liveStreamApiControllerFinishLiveStream: mockFinish,
    },
  }),
}));
jest.mock('@/services/identity/useDeviceId', () => ({ useDeviceId: () => 'phone' }));
jest.mock('@/components/navigation/useKesNavigation', () => ({ useKesNavigation: () => mockRoot }));
jest.mock('@/components/navigation/useSetIQKeyboardManager', () => ({ useSetIQKeyboardManager: () => {} }));
const mockOpenShow = jest.fn();
jest.mock('@/appComponents/commonActions/useOpenShow', () => ({ useOpenShow: () => mockOpenShow }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const open = (page: ReactNode, fields: object = {}, isNested = false) => {
  const room = generateContextVariables();
  const liveStream = { id: 'show', primary: { device: 'phone' }, ...fields } as LiveStream;
  render(
    <>
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream)} isNested={isNested}>
        <ShowCaseNavigatorContext value={room}>{page}</ShowCaseNavigatorContext>
      </CurrentShowProvider>
      <SlotContent name={broadcastSettingsKey}>
        <Text>The cells</Text>
      </SlotContent>
    </>,
  );
  return room.skipPauseShowCallOnNext;
};
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(() => {
  jest.clearAllMocks();
  mockRoot.isFocused.mockReturnValue(true);
});

test('a failed pause keeps the page open and automatic pausing on; a successful one closes the page', async () => {
  const mark = open(<PauseLiveStreamPage />, { streamPausedText: 'Back in five' });
  mockPause.mockRejectedValueOnce(new Error('No network'));
  await press('Pause');
  expect(alert.mock.calls[0]).toContain('No network');
  expect(mark.value).toBeUndefined();
  expect(mockRoot.pop).not.toHaveBeenCalled();

  let markAtRequest: unknown;
  mockPause.mockImplementationOnce(async () => {
    markAtRequest = mark.value;
  });
  await press('Pause');
  expect(mockPause).toHaveBeenLastCalledWith({
    liveStreamId: 'show',
    pauseRequest: { streamPausedText: 'Back in five', manually: true },
  });
  expect([markAtRequest, mark.value]).toEqual(['pauseManually', 'pauseManually']);
  expect(mockRoot.pop).toHaveBeenCalledTimes(1);
});

test('if ending a show fails, automatic pausing stays on', async () => {
  const mark = open(<EndShowAction />);
  mockFinish.mockRejectedValueOnce(new Error('No network'));
  await press('End Show');
  const yes = alert.mock.lastCall?.[2]?.find(({ style }) => style !== 'cancel');
  await act(async () => yes?.onPress?.());
  expect(mockFinish).toHaveBeenCalledWith({ liveStreamId: 'show' });
  expect(alert.mock.lastCall).toContain('No network');
  expect(mark.value).toBeUndefined();
});

test.each([
  ['with a bid', { bidPrice: 34 }, /finish the auction first/],
  ['without bids', undefined, /^This action can not be undone$/],
])('"End Show" asks a fitting question during an auction %s', async (_, bid, question) => {
  const auctions = {
    auction$: new BehaviorSubject({ status: LiveStreamAuctionStatus.Ongoing }),
    currentBid$: new BehaviorSubject(bid),
  } as unknown as AuctionContextProps;
  open(
    <AuctionContext value={auctions}>
      <EndShowAction />
    </AuctionContext>,
  );
  await press('End Show');
  expect(alert.mock.lastCall?.[1]).toMatch(question);
  expect(mockFinish).not.toHaveBeenCalled();
});

test('a pause without a note also counts as manual, so that no other window resumes the show', async () => {
  const mark = open(<PauseLiveStreamPage />, { streamPausedText: kHostHasPaused });
  // The default text of the last pause isn't a note to edit.
  expect(screen.getByPlaceholderText('Pause note (optional)').props.value).toBe('');
  await press('Pause');
  expect(mockPause).toHaveBeenCalledWith({
    liveStreamId: 'show',
    pauseRequest: { streamPausedText: kHostHasPaused, manually: true },
  });
  expect(mark.value).toBe('pauseManually');
  expect(mockRoot.pop).toHaveBeenCalledTimes(1);
});

test('a response to a pause that arrives after the host has left closes no other page', async () => {
  open(<PauseLiveStreamPage />, { streamPausedText: 'Back in five' });
  mockPause.mockImplementationOnce(async () => mockRoot.isFocused.mockReturnValue(false));
  await press('Pause');
  expect(mockRoot.pop).not.toHaveBeenCalled();
});

test.each([
  ['that streams', {}, false, true],
  ['that only watches', { primary: { device: 'desk' } }, true, false],
  ['in a call', { primary: { device: 'desk' }, secondary: { device: 'phone' } }, true, true],
])('the broadcast settings show the right options on a device %s', (_, fields, canSwitch, hasCells) => {
  open(<BroadcastSettingsPageContent />, fields);
  expect(!!screen.queryByText('Switch to this device')).toBe(canSwitch);
  expect(!!screen.queryByText('Currently streaming from this device')).toBe(!canSwitch);
  expect(!!screen.queryByText('The cells')).toBe(hasCells);
});

test('a failed switch to this device shows an alert, and can be retried', async () => {
  open(<BroadcastSettingsPageContent />, { primary: { device: 'desk' } });
  mockResume.mockRejectedValueOnce(new Error('No network'));
  await press('Switch to this device');
  expect(mockResume).toHaveBeenCalledWith({
    liveStreamId: 'show',
    resumeLiveStreamRequest: { device: 'phone' },
  });
  expect(alert.mock.calls[0]).toContain('No network');
  expect(screen.getByRole('button', { name: 'Switch to this device' })).toBeEnabled();
});

test.each([
  ['a preview opens the show', true, 1],
  ['the show itself opens no other page', false, 0],
])('switching the broadcast to this device from %s', async (_, isNested, pages) => {
  open(<BroadcastSettingsPageContent />, { primary: { device: 'desk' } }, isNested);
  await press('Switch to this device');
  expect(mockResume).toHaveBeenCalledTimes(1);
  expect(mockOpenShow).toHaveBeenCalledTimes(pages);
});
