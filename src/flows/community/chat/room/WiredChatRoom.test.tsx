/*
 * Tests the room while its placeholder is shown, with profiles that never load and a join that has
 * failed.
 */
import { act, render } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { WiredChatRoom } from './WiredChatRoom';

const mockGoBack = jest.fn();
/**
 * One object for all renders: the placeholder's effect depends on this state, and a fresh one
 * would raise the alert again.
 */
const mockEntry = { state: { status: 'failed', error: new Error('This user does not exist.') } };
jest.mock('@/components/navigation/useSafeNavBack', () => ({ useSafeNavBack: () => mockGoBack }));
jest.mock('@/components/playback/Video', () => ({ Video: () => null }));
jest.mock('@/services/session/useUserProfile', () => ({ useUserProfile: () => null }));
jest.mock('./useJoinChatRoom', () => ({ useJoinChatRoom: () => mockEntry }));

test('a chat room that can’t be joined shows an alert with the reason, and closes when that is dismissed', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  render(<WiredChatRoom backButton currentUserId="ann" targetUserId="gone" />);
  const [, reason, buttons] = alert.mock.calls[0] ?? [];
  expect(reason).toContain('This user does not exist.');
  expect(mockGoBack).not.toHaveBeenCalled();

  // Presses the alert's button by hand; the async `act` lets the promise that leads to going back
  // settle.
  await act(async () => buttons?.[0]?.onPress?.());
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
