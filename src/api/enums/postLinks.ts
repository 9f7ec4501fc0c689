/*
 * Supplies the words for linking social posts to automatic replies: platforms, channel kinds, post
 * media, message templates, and a link's status, destination and watched post. Most sets stand
 * alone as a const object with its derived type. The channel kinds are shared by three names that
 * refer to one object.
 */
import type { WordOf } from './WordOf';

export const Platform = { Fb: 'fb', Ig: 'ig' } as const;
export type Platform = WordOf<typeof Platform>;

/**
 * Finer than Platform: 'fb' names the platform, 'fb_page' a kind of channel, so the two strings
 * are not interchangeable.
 */
export const ChannelTypeEnum = { FbPage: 'fb_page', IgAccount: 'ig_account' } as const;
export type ChannelTypeEnum = WordOf<typeof ChannelTypeEnum>;

/**
 * Assigning the const passes on only the value, so the type needs its own alias on the next line.
 * At run time this is the same object as ChannelTypeEnum.
 */
export const AvailableChannelTypeEnum = ChannelTypeEnum;
export type AvailableChannelTypeEnum = ChannelTypeEnum;

export const ChannelCreateRequestTypeEnum = ChannelTypeEnum;
export type ChannelCreateRequestTypeEnum = ChannelTypeEnum;

export const AvailablePostMediaTypeEnum = {
  CarouselAlbum: 'CAROUSEL_ALBUM',
  Image: 'IMAGE',
  Video: 'VIDEO',
} as const;
export type AvailablePostMediaTypeEnum = WordOf<typeof AvailablePostMediaTypeEnum>;

export const AvailablePostMediaProductTypeEnum = { Reels: 'REELS', Feed: 'FEED' } as const;
export type AvailablePostMediaProductTypeEnum = WordOf<typeof AvailablePostMediaProductTypeEnum>;

export const PostLinkMessageTemplateTemplateTypeEnum = {
  Generic: 'generic',
  Button: 'button',
  Text: 'text',
} as const;
export type PostLinkMessageTemplateTemplateTypeEnum = WordOf<typeof PostLinkMessageTemplateTemplateTypeEnum>;

/**
 * Deletion is a status like the other two, so code that branches on a link's status has three
 * cases to cover.
 */
export const PostLinkStatus = { Draft: 'draft', Published: 'published', Deleted: 'deleted' } as const;
export type PostLinkStatus = WordOf<typeof PostLinkStatus>;

/** Where the button in an auto-reply's message leads. */
export const PostLinkDestinationType = { KesClip: 'KesClip', Product: 'Product', Other: 'Other' } as const;
export type PostLinkDestinationType = WordOf<typeof PostLinkDestinationType>;

/** Which post an auto-reply rule watches. For the seller's next post, the rule's `extPostId` is "next_post" too. */
export const PostLinkPostType = { NextPost: 'next_post', ExistingPost: 'existing_post' } as const;
export type PostLinkPostType = WordOf<typeof PostLinkPostType>;
