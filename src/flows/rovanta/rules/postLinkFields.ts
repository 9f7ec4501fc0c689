import { PostLinkDestinationType, PostLinkPostType } from '@/api/enums/postLinks';
import type { AvailablePost } from '@/api/models/postLinks';
import type { FormDeclarations } from '@/components/forms/useForm';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { Listing } from '@/domain/listing/Listing';
import { optional } from '@/domain/validators/optional';
import { invalid, valid, validIf } from '@/domain/validators/ValidationResult';
import { parseUrl } from '@/services/linking/parseUrl';

export const kCommentFields = [
  'comment1',
  'comment2',
  'comment3',
  'comment4',
  'comment5',
  'comment6',
  'comment7',
  'comment8',
  'comment9',
  'comment10',
] as const;
export type CommentField = (typeof kCommentFields)[number];

const REQUIRED_COMMENTS = 3;

export const mapCommentFields = <Value>(make: (index: number) => Value) =>
  Object.fromEntries(kCommentFields.map((name, index) => [name, make(index)])) as Record<CommentField, Value>;

/** The selections are kept when the destination or the post type changes, but only the one that fits is used. */
export interface PostLinkValues extends Record<CommentField, string> {
  /** Id of the edited rule; missing for a new one. */
  id?: string;
  name: string;
  postType: PostLinkPostType;
  destination?: PostLinkDestinationType;
  triggerWord: string;
  /** Id of the channel for the Instagram account. */
  instagramAccount?: string;
  dmResponse: string;
  buttonText: string;
  /** URL of an uploaded picture; empty if there is none. */
  imageURL: string;
  selectedPost?: AvailablePost;
  selectedClip?: KesClipVideoInfo;
  selectedProduct?: Listing;
  otherLink?: string;
}

export const isValidPostLinkDestinationType = (value: unknown): value is PostLinkDestinationType =>
  Object.values<unknown>(PostLinkDestinationType).includes(value);

const requiredText =
  (message = 'This field is required') =>
  (text: string) =>
    validIf(!!text.trim(), message);

const neededFor =
  (destination: PostLinkDestinationType, message: string) => (selection: unknown, values: PostLinkValues) =>
    validIf(values.destination !== destination || !!selection, message);

const validateOtherLink = (link: string | undefined, { destination }: PostLinkValues) => {
  if (destination !== PostLinkDestinationType.Other) return valid;
  const address = link?.trim();
  return address ? validIf(!!parseUrl(address), 'Invalid link address') : invalid('Link address is required');
};

export const postLinkFields = (id?: string): FormDeclarations<PostLinkValues> => ({
  id: { defaultValue: id, valid: optional },
  name: { defaultValue: '', valid: requiredText('Rovanta post name is required') },
  postType: { defaultValue: PostLinkPostType.NextPost },
  destination: {},
  triggerWord: { defaultValue: '', valid: requiredText('At least one trigger word is required') },
  instagramAccount: {},
  ...mapCommentFields((index) => ({
    defaultValue: '',
    valid: index < REQUIRED_COMMENTS ? requiredText() : optional,
  })),
  dmResponse: { defaultValue: '' },
  buttonText: { defaultValue: 'Click to Buy', valid: requiredText('Button text is required') },
  imageURL: { defaultValue: '', valid: optional },
  selectedPost: {
    valid: (post, { postType }) =>
      validIf(postType !== PostLinkPostType.ExistingPost || !!post, 'Please select an existing post'),
  },
  selectedClip: { valid: neededFor(PostLinkDestinationType.KesClip, 'Please select a video clip') },
  selectedProduct: { valid: neededFor(PostLinkDestinationType.Product, 'Please select a product') },
  otherLink: { valid: validateOtherLink },
});
