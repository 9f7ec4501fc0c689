import { refuse } from '@backend/rest/refusal';
import type { AvailablePost, Channel } from '@/api/models/postLinks';
import { newId } from '@/wire/paths';
import type { PartnerAccount } from './PartnerAccount';
import type { PartnerHandlers } from './PartnerHandlers';

const POSTS_IN_A_PAGE = 6;

const requireWorking = (account: PartnerAccount, connectionId: string) => {
  const connection = account.require('connections', connectionId);
  // The app recognises an expired connection by this message.
  if (connection.isExpired)
    refuse('FAILED_PRECONDITION', '(#200) Cannot call API for app 1042 on behalf of user 7781');
  return connection;
};

const channelOf = ({ id, extId, name, type }: Channel): Channel => ({ id, extId, name, type });

/** The posts of a channel, as the social platform lists them. */
const postsOf = (account: PartnerAccount, channelId: string): AvailablePost[] => {
  const channel = account.require('channels', channelId);
  requireWorking(account, channel.connectionId);
  return account
    .list('posts')
    .filter(({ accountExtId }) => accountExtId === channel.extId)
    .sort((a, b) => a.position - b.position)
    .map(({ id, accountExtId, position, ...post }) => post);
};

export const requirePost = (account: PartnerAccount, channelId: string, extId: string) =>
  postsOf(account, channelId).find((post) => post.extId === extId) ??
  refuse('NOT_FOUND', 'This post does not exist.');

export const channelHandlers = {
  connectionsGet: (account) => account.list('connections').map(({ id, platform }) => ({ id, platform })),

  connectionsIdAvailableChannelsGet: (account, { id }) => requireWorking(account, id).reaches,

  channelsGet: (account) => {
    const channels = account.list('channels');
    for (const { connectionId } of channels) requireWorking(account, connectionId);
    return channels.map(channelOf);
  },

  channelsPost: (account, { channelCreateRequest: { connectionId, extId, name, type } }) => {
    const { reaches } = requireWorking(account, connectionId);
    if (!reaches.some((one) => one.extId === extId && one.type === type))
      refuse('NOT_FOUND', 'The connection does not reach this page or account.');
    if (account.list('channels').some((one) => one.extId === extId))
      refuse('ALREADY_EXISTS', `${name} is connected already.`);
    return channelOf(account.put('channels', { id: newId(), connectionId, extId, name, type }));
  },

  channelsIdDelete: (account, { id }) => account.delete('channels', account.require('channels', id).id),

  channelsIdAvailablePostsGet: (account, { id, after }) => {
    const posts = postsOf(account, id);
    const from = posts.findIndex(({ extId }) => extId === after) + 1;
    const data = posts.slice(from, from + POSTS_IN_A_PAGE);
    const isLast = from + POSTS_IN_A_PAGE >= posts.length;
    return { data, paging: isLast ? {} : { cursors: { after: data.at(-1)?.extId } } };
  },

  channelsIdAvailablePostsEntityIdGet: (account, { id, entityId }) => ({
    data: requirePost(account, id, entityId),
  }),
} satisfies Partial<PartnerHandlers>;
