import type { RequestContext } from '@/api';

export const withHeader = ({ url, init }: RequestContext, name: string, value: string): RequestContext => ({
  url,
  init: { ...init, headers: { ...init.headers, [name]: value } },
});
