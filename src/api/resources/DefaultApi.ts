import { body, get, number, post, put, required, text } from '@/api/operation';

import { resource } from '@/api/runtime';

export class DefaultApi extends resource({
  chatControllerEnterRoom: post('/chat/enterRoom', { enterRoomParam: body() }).text(),
  chatControllerGetMessages: get('/chat/messages', {
    cursor: number,
    limit: number,
    toUserId: text,
    latestMessageId: text,
  }).json(),
  chatControllerGetSession: get('/chat/session', { targetUserId: required(text) }).json(),
  chatControllerGetSessions: get('/chat/sessions', { cursor: number, limit: number }).json(),
  chatControllerLeaveRoom: post('/chat/leaveRoom').text(),
  chatControllerNotificationSettings: get('/chat/notificationSetting').json(),
  chatControllerSendMessage: post('/chat/message', { sendChatMessage: body() }),
  chatControllerSetNotification: put('/chat/settings', { notificationSettingParam: body() }).json(),
  echoControllerMe: get('/v1/me'),
  shopifyWebhookControllerHandleCustomerDeletion: post('/_webhooks/shopify/customer_deletion').withoutToken(),
}) {}
