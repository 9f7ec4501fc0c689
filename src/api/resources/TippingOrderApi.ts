import { body, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class TippingOrderApi extends resource({
  tippingOrderApiControllerCreateOrder: post('/v1/tipping-orders', { createTippingOrderDto: body() }).json(),
  tippingOrderApiControllerPreviewOrder: post('/v1/tipping-orders:preview', {
    previewTippingOrderDto: body(),
  }).json(),
}) {}
