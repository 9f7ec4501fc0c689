import { requireWelcome } from '@backend/handlers/profiles/storeBlocks';
import type { Channels, Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';

export const tokenFor = (channels: Channels, channel: string, uid: string) => ({
  uid,
  channel,
  token: channels.token(channel, uid),
});

/**
 * Message tokens are issued for the device, not the user: the app joins the channels once, and stays in them when
 * another user signs in.
 */
export const messageTokens = (channels: Channels, showId: string, deviceId: string) => ({
  rtmLightningBolts: tokenFor(channels, `lightning-bolts-${showId}`, deviceId),
  rtmComments: tokenFor(channels, `comments-${showId}`, deviceId),
  rtmCommentUpvotes: tokenFor(channels, `comment-upvotes-${showId}`, deviceId),
});

export const requireDevice = (deviceId: string) => {
  if (!deviceId) refuse('INVALID_ARGUMENT', 'A show is watched on a device.', badRequest('deviceId'));
  // Video tokens are issued to the id "<user> <device>". A device id with a space could equal such an id, and its
  // message token would then also open that user's video channels.
  if (deviceId.includes(' '))
    refuse('INVALID_ARGUMENT', 'This is not the id of a device.', badRequest('deviceId'));
};

export const requireUpcomingShow = (documents: Documents, upcomingShowId: string) =>
  documents.get(`upcomingShows/${upcomingShowId}`) ?? refuse('NOT_FOUND', 'This show does not exist.');

export const upcomingShowTokenHandlers: Handlers = {
  upcomingShowApiControllerGenerateTokens: ({ params, me, market: { documents, channels } }) => {
    const { upcomingShowId, upcomingShowGenerateTokenRequest } = params;
    requireWelcome(documents, requireUpcomingShow(documents, upcomingShowId).userId, me);
    requireDevice(upcomingShowGenerateTokenRequest.deviceId);
    return messageTokens(channels, `upcoming-${upcomingShowId}`, upcomingShowGenerateTokenRequest.deviceId);
  },
};
