import { body, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class KustomerApi extends resource({
  kustomerApiControllerReportCase: post('/v1/kustomer/report-cases', { body: body() }),
}) {}
