import { body, del, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class NotificationApi extends resource({
  notificationApiControllerCreateCustomNotification: post('/v1/custom-notifications', {
    createCustomNotificationDTO: body(),
  }).json(),
  notificationApiControllerCreateGlobalMessage: post('/v1/global-messages', {
    createGlobalMessageDto: body(),
  }),
  notificationApiControllerDeleteCustomNotification: del('/v1/custom-notifications/{notificationId}'),
  notificationApiControllerReadNotification: post(
    '/v1/stores/{sellerId}/seller-admin-notifications/{sellerAdminNotificationId}:read',
  ),
}) {}
