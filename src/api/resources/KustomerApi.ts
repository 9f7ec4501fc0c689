import type { SupportCase } from '@/api/models/support';
import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class KustomerApi extends resource({
  kustomerApiControllerReportCase: post('/v1/kustomer/report-cases', { body: body<SupportCase>() }),
}) {}
