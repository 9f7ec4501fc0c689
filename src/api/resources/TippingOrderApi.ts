import type { CreateTippingOrderDto } from '@/api/models/money';
import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class TippingOrderApi extends resource({
  tippingOrderApiControllerCreateOrder: post('/v1/tipping-orders', {
    createTippingOrderDto: body<CreateTippingOrderDto>(),
  }).json(),
  tippingOrderApiControllerPreviewOrder: post('/v1/tipping-orders:preview', {
    previewTippingOrderDto: body(),
  }).json(),
}) {}
