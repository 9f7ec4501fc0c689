import {
  PostLinkMessageTemplateTemplateTypeEnum,
  PostLinkPostType,
  PostLinkStatus,
} from '@/api/enums/postLinks';
import type { PostLink, PostLinkCreateUpdateRequest } from '@/api/models/postLinks';
import {
  isValidPostLinkDestinationType,
  kCommentFields,
  mapCommentFields,
  type PostLinkValues,
} from './postLinkFields';
import { firstButtonOf, getRovantaPostImageUrl, kDefaultRovantaImageUrl } from './postLinkUrls';

/** The request to save a valid form. The rule is always published. All ten replies are sent, even empty ones. */
export const postLinkRequestOf = (
  values: PostLinkValues,
  buttonUrl: string | undefined,
): PostLinkCreateUpdateRequest => ({
  name: values.name,
  destinationType: values.destination,
  channelId: values.instagramAccount ?? '',
  extPostId:
    values.postType === PostLinkPostType.NextPost ? values.postType : (values.selectedPost?.extId ?? ''),
  keyword: values.triggerWord,
  status: PostLinkStatus.Published,
  commentResponses: kCommentFields.map((name) => values[name]),
  messageTemplate: {
    templateType: PostLinkMessageTemplateTemplateTypeEnum.Generic,
    data: {
      title: values.dmResponse,
      subtitle: 'Limited Time Offer!',
      imageUrl: getRovantaPostImageUrl(values),
      buttons: [{ title: values.buttonText, url: buttonUrl }],
    },
  },
});

/** The form's values for a stored rule. The selected post, clip or product isn't included: it must be loaded. */
export const formValuesOf = (postLink: PostLink): PostLinkValues => {
  const { name, destinationType, extPostId, keyword, channelId, commentResponses, messageTemplate } =
    postLink;
  const button = firstButtonOf(postLink);
  const imageUrl = messageTemplate?.data?.imageUrl ?? '';
  return {
    name: name ?? '',
    postType: extPostId === PostLinkPostType.NextPost ? extPostId : PostLinkPostType.ExistingPost,
    destination: isValidPostLinkDestinationType(destinationType) ? destinationType : undefined,
    triggerWord: keyword ?? '',
    instagramAccount: channelId ?? '',
    otherLink: button?.url ?? '',
    ...mapCommentFields((index) => commentResponses?.[index] ?? ''),
    dmResponse: messageTemplate?.data?.title ?? '',
    buttonText: button?.title ?? '',
    imageURL: imageUrl === kDefaultRovantaImageUrl ? '' : imageUrl,
  };
};
