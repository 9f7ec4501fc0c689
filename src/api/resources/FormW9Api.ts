import type { TaxFormStatus } from '@/api/enums/payouts';
import { body, get, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class FormW9Api extends resource({
  formW9ApiControllerGet: get('/v1/form-w9').json(),
  formW9ApiControllerGetW9Status: get('/v1/form-w9/status').json<{ status: TaxFormStatus }>(),
  formW9ApiControllerPdf: get('/v1/form-w9:get-pdf').json(),
  formW9ApiControllerRequest: post('/v1/form-w9:request').json(),
  formW9ApiControllerTinMatchByAdmin: post('/v1/form-w9:tin-match-by-admin', {
    formW9TinMatchByAdminRequest: body(),
  }),
}) {}
