import { refuse } from '@backend/rest/refusal';
import { PostLinkPostType, PostLinkStatus } from '@/api/enums/postLinks';
import type { PostLink, PostLinkCreateUpdateRequest } from '@/api/models/postLinks';
import { newId } from '@/wire/paths';
import { requirePost } from './channels';
import type { PartnerAccount } from './PartnerAccount';
import type { PartnerHandlers } from './PartnerHandlers';

/** Ids and times are the server's own, whatever the request holds. */
const saveRule = (account: PartnerAccount, request: PostLinkCreateUpdateRequest, before?: PostLink) => {
  const { name, destinationType, channelId, extPostId, keyword, commentResponses, messageTemplate } = request;
  const { status = PostLinkStatus.Draft } = request;
  if (!name.trim() || !keyword.trim()) refuse('INVALID_ARGUMENT', 'A post link needs a name and a keyword.');
  // Not checked when a rule is only unpublished: that must work even if its post or channel is gone.
  if (status === PostLinkStatus.Published || channelId !== before?.channelId) {
    account.require('channels', channelId);
    if (extPostId !== PostLinkPostType.NextPost) requirePost(account, channelId, extPostId);
  }
  return account.put('rules', {
    id: before?.id ?? newId(),
    name,
    destinationType,
    channelId,
    extPostId,
    keyword,
    status,
    commentResponses,
    messageTemplate,
    createdAt: before?.createdAt ?? Date.now(),
    lastPublishedAt: status === PostLinkStatus.Published ? Date.now() : before?.lastPublishedAt,
  });
};

export const ruleHandlers = {
  postLinksGet: (account) => account.list('rules'),

  postLinksIdGet: (account, { id }) => account.require('rules', id),

  postLinksPost: (account, { postLinkCreateUpdateRequest }) => saveRule(account, postLinkCreateUpdateRequest),

  postLinksNextPostPost: (account, { postLinkNextPostCreateRequest }) =>
    saveRule(account, { ...postLinkNextPostCreateRequest, extPostId: PostLinkPostType.NextPost }),

  postLinksIdPut: (account, { id, postLinkCreateUpdateRequest }) =>
    void saveRule(account, postLinkCreateUpdateRequest, account.require('rules', id)),

  postLinksIdDelete: (account, { id }) => account.delete('rules', account.require('rules', id).id),
} satisfies Partial<PartnerHandlers>;
