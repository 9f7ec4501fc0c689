import { PostLinkDestinationType } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import { useForm } from '@/components/forms/useForm';
import { type PostLinkValues, postLinkFields } from '@/flows/rovanta/rules/postLinkFields';
import { buildRovantaPostLinkUrl, getRovantaPostImageUrl } from '@/flows/rovanta/rules/postLinkUrls';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';

export const useBuildRovantaPostLinkUrl = () => {
  const seller = useCurrentUserReadonlyProfile();
  return (values: PostLinkValues) => buildRovantaPostLinkUrl(values, seller);
};

/** The form for a new rule, or for the one with this id, and the URLs of its message's button and picture. */
export const useRovantaPostLinkForm = (id?: string) => {
  const form = useForm(postLinkFields(id));
  const buildUrl = useBuildRovantaPostLinkUrl();
  return { form, buttonUrl: buildUrl(form.value), imageUrl: getRovantaPostImageUrl(form.value) };
};

/**
 * The destinations to choose from. A saved rule that links to another site may keep doing so, even if the seller can't
 * create such rules.
 */
export const useRovantaDestinationTypePickerItems = (edited?: PostLink) => {
  const { KesClip, Product, Other } = PostLinkDestinationType;
  const mayLinkElsewhere = useCurrentUserReadonlyProfile()?.features?.rovantaOtherLinkType;
  const offered =
    mayLinkElsewhere || edited?.destinationType === Other ? [KesClip, Product, Other] : [KesClip, Product];
  return offered.map((value) => ({ label: value, value }));
};
