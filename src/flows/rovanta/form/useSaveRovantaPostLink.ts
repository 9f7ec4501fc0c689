import { PostLinkPostType, PostLinkStatus } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import type { PostLinkValues } from '@/flows/rovanta/rules/postLinkFields';
import { postLinkRequestOf } from '@/flows/rovanta/rules/postLinkRequest';
import { useReportPostLink } from '@/flows/rovanta/rules/useReportPostLink';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useRovantaService } from '@/services/postLinks/useRovantaService';
import { sendOnce } from '@/services/rest/sendOnce';
import { requireUserId } from '@/services/session/requireUserId';
import { useBuildRovantaPostLinkUrl } from './useRovantaPostLinkForm';

/** Creates the form's rule, or updates it when the form has an id. */
export const useSaveRovantaPostLink = () => {
  const service = useRovantaService();
  const buildUrl = useBuildRovantaPostLinkUrl();
  const report = useReportPostLink();
  return async (values: PostLinkValues) => {
    const { id, postType } = values;
    const request = postLinkRequestOf(values, buildUrl(values));
    debug('saving the post link %s: %O', id ?? '(new)', request);
    if (id) {
      await service.postLinksIdPut({ id, postLinkCreateUpdateRequest: request });
      return report('rovantaUpdated', { ...request, id });
    }
    const { channelId, extPostId, keyword } = request;
    const isSame = (other: PostLink) =>
      other.status !== PostLinkStatus.Deleted &&
      other.channelId === channelId &&
      other.extPostId === extPostId &&
      other.keyword === keyword;
    const { made } = await sendOnce(`postLinks/${requireUserId()}/${channelId}/${extPostId}/${keyword}`, {
      look: async () => (await service.postLinksGet()).filter(isSame).map((postLink) => postLink.id),
      find: async (before, now) => {
        const earlier = now.find((other) => !before.includes(other));
        // The earlier attempt has created the rule. The form may have changed since, so update it.
        if (earlier) await service.postLinksIdPut({ id: earlier, postLinkCreateUpdateRequest: request });
        return earlier;
      },
      send: async () => {
        const created = await (postType === PostLinkPostType.NextPost
          ? service.postLinksNextPostPost({ postLinkNextPostCreateRequest: request })
          : service.postLinksPost({ postLinkCreateUpdateRequest: request }));
        return created.id;
      },
    });
    report('rovantaCreated', { ...request, id: made });
  };
};
