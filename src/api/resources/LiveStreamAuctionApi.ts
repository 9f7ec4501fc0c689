import type { StartAuctionRequest } from '@/api/models/shows';
import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class LiveStreamAuctionApi extends resource({
  liveStreamAuctionApiControllerBid: post('/v1/live-streams/{liveStreamId}/auctions/{auctionId}:bid', {
    bidRequest: body<{ bidPrice: number }>(),
  }),
  liveStreamAuctionApiControllerBlockUser: post(
    '/v1/live-streams/{liveStreamId}/auctions/{auctionId}:block-user',
    { blockUserRequest: body<{ userId: string }>() },
  ),
  liveStreamAuctionApiControllerCancelAuction: post(
    '/v1/live-streams/{liveStreamId}/auctions/{auctionId}:cancel',
  ),
  liveStreamAuctionApiControllerFinishAuction: post(
    '/v1/live-streams/{liveStreamId}/auctions/{auctionId}:finish',
  ),
  liveStreamAuctionApiControllerInvalidateBid: post(
    '/v1/live-streams/{liveStreamId}/auctions/{auctionId}/bids/{bidId}:invalidate',
  ),
  liveStreamAuctionApiControllerStartAuction: post('/v1/live-streams/{liveStreamId}:start-auction', {
    startAuctionRequest: body<StartAuctionRequest>(),
  }).json(),
}) {}
