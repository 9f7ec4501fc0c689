import { file, get, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class CloudflareApi extends resource({
  cloudflareApiControllerCloudflareVideo: get('/v1/cloudflare/video/{videoId}').json(),
  cloudflareApiControllerUploadCloudflareImage: post('/v1/cloudflare/image:upload', { file: file }).json(),
  cloudflareApiControllerUploadCloudflareVideo: post('/v1/cloudflare/video:upload', { file: file }).json(),
}) {}
