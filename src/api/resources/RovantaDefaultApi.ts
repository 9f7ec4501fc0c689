import type {
  AvailableChannel,
  AvailablePost,
  AvailablePostPage,
  Channel,
  ChannelCreateRequest,
  Connection,
  PostLink,
  PostLinkCreateUpdateRequest,
  PostLinkNextPostCreateRequest,
} from '@/api/models/postLinks';
import { body, del, get, post, put, text } from '@/api/operation';
import { resource } from '@/api/resource';

/** The auto-reply partner's API. It has its own base URL and tokens, so `allOperations` leaves it out. */
export class RovantaDefaultApi extends resource({
  connectionsGet: get('/connections').json<Connection[]>(),
  connectionsIdAvailableChannelsGet: get('/connections/{id}/available-channels').json<AvailableChannel[]>(),
  channelsGet: get('/channels').json<Channel[]>(),
  channelsPost: post('/channels', { channelCreateRequest: body<ChannelCreateRequest>() }).json<Channel>(),
  channelsIdDelete: del('/channels/{id}'),
  channelsIdAvailablePostsGet: get('/channels/{id}/available-posts', {
    next: text,
    after: text,
    previous: text,
    before: text,
  }).json<AvailablePostPage>(),
  channelsIdAvailablePostsEntityIdGet: get('/channels/{id}/available-posts/{entityId}').json<{
    data: AvailablePost;
  }>(),
  postLinksGet: get('/post-links').json<PostLink[]>(),
  postLinksIdGet: get('/post-links/{id}').json<PostLink>(),
  postLinksPost: post('/post-links', {
    postLinkCreateUpdateRequest: body<PostLinkCreateUpdateRequest>(),
  }).json<PostLink>(),
  postLinksNextPostPost: post('/post-links/next-post', {
    postLinkNextPostCreateRequest: body<PostLinkNextPostCreateRequest>(),
  }).json<PostLink>(),
  postLinksIdPut: put('/post-links/{id}', {
    postLinkCreateUpdateRequest: body<PostLinkCreateUpdateRequest>(),
  }),
  postLinksIdDelete: del('/post-links/{id}'),
}) {}
