import { PostLinkPostType } from '@/api/enums/postLinks';
import type { PostLinkValues } from '@/flows/rovanta/rules/postLinkFields';
import { postLinkRequestOf } from '@/flows/rovanta/rules/postLinkRequest';
import { useReportPostLink } from '@/flows/rovanta/rules/useReportPostLink';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useRovantaService } from '@/services/postLinks/useRovantaService';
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
    const created = await (postType === PostLinkPostType.NextPost
      ? service.postLinksNextPostPost({ postLinkNextPostCreateRequest: request })
      : service.postLinksPost({ postLinkCreateUpdateRequest: request }));
    report('rovantaCreated', { ...request, id: created.id });
  };
};
