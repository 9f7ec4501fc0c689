import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class FileApi extends resource({
  fileApiControllerSaveFromRemote: post('/v1/file:save-from-remote', { saveFromRemote: body() }).json(),
}) {}
