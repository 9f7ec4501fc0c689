import type { ChatNotificationSettings, ChatSession, SendChatMessage } from '@/api/models/messages';
import { body, get, number, type OpenRecord, post, put, required, text } from '@/api/operation';
import { resource } from '@/api/resource';

export class DefaultApi extends resource({
  chatControllerEnterRoom: post('/chat/enterRoom', {
    enterRoomParam: body<{ targetUserId: string }>(),
  }).text(),
  chatControllerGetMessages: get('/chat/messages', {
    cursor: number,
    limit: number,
    toUserId: text,
    latestMessageId: text,
  }).json<OpenRecord[]>(),
  chatControllerGetSession: get('/chat/session', { targetUserId: required(text) }).json(),
  chatControllerGetSessions: get('/chat/sessions', { cursor: number, limit: number }).json<{
    data: ChatSession[];
  }>(),
  chatControllerLeaveRoom: post('/chat/leaveRoom').text(),
  chatControllerNotificationSettings: get('/chat/notificationSetting').json<ChatNotificationSettings>(),
  chatControllerSendMessage: post('/chat/message', { sendChatMessage: body<SendChatMessage>() }),
  chatControllerSetNotification: put('/chat/settings', {
    notificationSettingParam: body<Partial<ChatNotificationSettings>>(),
  }).json<ChatNotificationSettings>(),
  echoControllerMe: get('/v1/me'),
  shopifyWebhookControllerHandleCustomerDeletion: post('/_webhooks/shopify/customer_deletion').withoutToken(),
}) {}
