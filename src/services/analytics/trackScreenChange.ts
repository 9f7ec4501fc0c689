import { addBreadcrumb } from '@/services/errors/addBreadcrumb';

interface ScreenChange {
  from: string;
  to: string;
  params?: unknown;
}

export const trackScreenChange = ({ from, to, params }: ScreenChange) =>
  addBreadcrumb({
    type: 'navigation',
    category: 'navigation',
    data: { from, to, params: JSON.stringify(params, null, 2) },
  });
