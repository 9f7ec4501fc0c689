import { renderHook } from '@testing-library/react-native';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { type ChatMessage, ChatMessageType } from '@/domain/chat/ChatMessage';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { openDialog } from '@/services/errors/openDialog';
import { uploadFile } from '@/services/uploads/uploadFile';
import { shrinkPicture } from './localMedia';
import type { MessagePayload } from './MessageToSend';
import { useChatMessageAPI } from './useChatMessageAPI';

const mockSend = jest.fn();
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({ defaultService: { chatControllerSendMessage: mockSend } }),
}));
jest.mock('@/flows/community/chat/room/ChatContext', () => ({
  useChatContext: () => ({ roomId: 'ann:bo', targetUserId: 'bo' }),
}));
let mockUserId: string | undefined;
jest.mock('@/services/session/currentUserId', () => ({ currentUserId: () => mockUserId }));
jest.mock('@/services/uploads/uploadFile');
jest.mock('@/services/errors/openDialog', () => ({ openDialog: jest.fn() }));
jest.mock('expo-video-thumbnails', () => ({ getThumbnailAsync: jest.fn() }));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: {
    manipulate: () => ({
      resize: (side: object) => ({
        renderAsync: async () => ({ saveAsync: async () => ({ uri: 'small', ...side }) }),
      }),
    }),
  },
}));

const user = (userId: string) => ({ userId, name: userId, avatar: '' });
const file = { localFileUri: 'file', width: 4, height: 3 };

const openRoom = () => {
  const { api, events$ } = renderHook(() => ({ api: useChatMessageAPI(), ...useGlobalChatContext() })).result
    .current;
  const told: { type: string; message?: ChatMessage }[] = [];
  events$.subscribe((event) => told.push(event));
  const send = (payload: MessagePayload, quoted?: ChatMessage) =>
    api.sendMessage({ ...payload, from: user('ann'), to: user('bo'), quoted });
  return { ...api, told, send };
};
const bodies = () => mockSend.mock.calls.map(([{ sendChatMessage }]) => sendChatMessage);

beforeEach(() => {
  jest.resetAllMocks();
  mockUserId = 'ann';
  jest.mocked(uploadFile).mockImplementation(async ({ type, uri }) => `${type}/${uri}`);
});

test('resending a picture that the server refused uses the same client ID and no second upload', async () => {
  const { send, resendMessage, told } = openRoom();
  mockSend.mockRejectedValueOnce(new Error('No'));
  await expect(send({ type: ChatMessageType.Picture, payload: file })).rejects.toThrow('No');
  await resendMessage(told[1]?.message as ChatMessage);

  const [first, second] = bodies();
  expect(first).toMatchObject({
    toUserId: 'bo',
    text: '',
    quoteMsg: '',
    clientId: expect.stringMatching(/^\w{32}$/),
  });
  expect(JSON.parse(first.content)).toEqual({ width: 4, height: 3, imageUrl: 'photo/file' });
  expect(second).toEqual(first);
  expect(uploadFile).toHaveBeenCalledTimes(1);
  expect(told.map(({ type }) => type)).toEqual([
    'sending-message',
    'send-message-failed',
    'sending-message',
    'send-message-success',
  ]);
});

test('a failed upload marks the message as failed and sends nothing; a failed retry also shows the error', async () => {
  const { send, resendMessage, told } = openRoom();
  jest.mocked(uploadFile).mockRejectedValue(new Error('Full'));
  await send({ type: ChatMessageType.Picture, payload: file });
  expect(told.at(-1)).toMatchObject({ type: 'send-message-failed', error: new Error('Full') });
  expect(openDialog).not.toHaveBeenCalled();

  const picture = told[0]?.message as ChatMessage;
  await resendMessage(picture);
  expect(jest.mocked(openDialog).mock.lastCall?.[0]).toBe('Full');
  expect(bodies()).toEqual([]);

  await send({ type: ChatMessageType.Text, payload: { text: 'Look!' } }, picture);
  expect(JSON.parse(bodies()[0].quoteMsg).content).toEqual({ width: 4, height: 3 });
});

test('a picture is not sent in the name of another user who has signed in during its upload', async () => {
  const { send, told } = openRoom();
  jest.mocked(uploadFile).mockImplementation(async () => {
    mockUserId = 'mia';
    return 'photo/file';
  });
  await send({ type: ChatMessageType.Picture, payload: file });
  expect(bodies()).toEqual([]);
  expect(told.map(({ type }) => type)).toEqual(['sending-message']);
});

test('a video is sent with a thumbnail, or without one if it can’t be created', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const { send } = openRoom();
  jest
    .mocked(getThumbnailAsync)
    .mockResolvedValueOnce({ uri: 'still', width: 2, height: 1 })
    .mockRejectedValueOnce('No');
  await send({ type: ChatMessageType.Video, payload: file });
  await send({ type: ChatMessageType.Video, payload: file });
  const video = { width: 4, height: 3, videoUrl: 'video/file' };
  expect(bodies().map(({ content }) => JSON.parse(content))).toEqual([
    { ...video, thumbnail: { url: 'photo/still', width: 2, height: 1 } },
    video,
  ]);
  complaint.mockRestore();
});

test.each([
  [1000, 1000, { localFileUri: 'file', width: 1000, height: 1000 }],
  [1001, 800, { localFileUri: 'small', width: 1000 }],
  [800, 1001, { localFileUri: 'small', height: 1000 }],
])(
  'a picture of %d by %d is scaled down only if its longer side exceeds 1000 pixels',
  async (width, height, sent) => {
    expect(await shrinkPicture({ ...file, width, height })).toEqual(sent);
  },
);
