import { get, named, text } from '@/api/operation';
import { resource } from '@/api/resource';

export class AuthApi extends resource({
  zendeskAuthApiControllerGetRedirectionUrl: get('/v1/zendesk/get-auth', {
    returnTo: named('return_to', text),
  }).json(),
}) {}
