import { render, screen } from '@testing-library/react-native';
import { ChatMessageType } from '@/domain/chat/ChatMessage';
import { privateMessageEventDataToChatMessage } from '@/services/chat/privateMessageEventDataToChatMessage';
import { ChatNotificationContent } from './ChatNotificationContent';

jest.mock('@/services/session/useUserProfile', () => ({
  useUserProfile: (id: string) => ({ id, username: 'bo_lind', firstName: 'Bo', lastName: 'Lind' }),
}));

test('the banner renders for a picture message without an image URL, and shows initials if the sender has no avatar', () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const msg = privateMessageEventDataToChatMessage({
    fromUserId: 'bo',
    messageType: ChatMessageType.Picture,
    content: '{"imageUrl":{"blurhash":5}}',
  });
  render(<ChatNotificationContent type="message" msg={msg} title="Bo" />);
  screen.getByText('GO TO MESSAGE');
  screen.getByText('BL');
  expect(complaint).toHaveBeenCalled();
  complaint.mockRestore();
});
