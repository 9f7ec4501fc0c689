import { body, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class SellerDashboardApi extends resource({
  sellerDashboardApiControllerCreateInvite: post('/v1/seller-dashboard/invites', {
    createInviteRequest: body(),
  }).json(),
  sellerDashboardApiControllerCreateNews: post('/v1/seller-dashboard/news', {
    createNewsRequest: body(),
  }).json(),
  sellerDashboardApiControllerEditNews: put('/v1/seller-dashboard/news/{id}', {
    editNewsRequest: body(),
  }).json(),
}) {}
