import { RovantaDefaultApi } from '@/api/resources/RovantaDefaultApi';

type PostsRequest = Parameters<RovantaDefaultApi['channelsIdAvailablePostsGet']>[0];
type PostRequest = Parameters<RovantaDefaultApi['channelsIdAvailablePostsEntityIdGet']>[0];

/** The client of the comment auto-reply service. */
export class RovantaAPI extends RovantaDefaultApi {
  async getChannelAvailablePosts(request: PostsRequest) {
    return (await this.getChannelAvailablePostsRaw(request)).value();
  }

  /** The service accepts one cursor for each direction: `next` or `after`, and `previous` or `before`. */
  getChannelAvailablePostsRaw({ id, next, after, previous, before }: PostsRequest) {
    return this.channelsIdAvailablePostsGetRaw({
      id,
      ...(next == null ? { after } : { next }),
      ...(previous == null ? { before } : { previous }),
    });
  }

  getAvailablePostByExtIdRaw(request: PostRequest) {
    return this.channelsIdAvailablePostsEntityIdGetRaw(request);
  }

  async getAvailablePostByExtId(request: PostRequest) {
    return (await this.getAvailablePostByExtIdRaw(request)).value();
  }
}
