import type {
  AvailableChannelTypeEnum,
  AvailablePostMediaProductTypeEnum,
  AvailablePostMediaTypeEnum,
  ChannelCreateRequestTypeEnum,
  ChannelTypeEnum,
  Platform,
  PostLinkMessageTemplateTemplateTypeEnum,
  PostLinkStatus,
} from '@/api/enums/postLinks';

/** A seller's consent that the auto-reply service acts for them on one social platform. */
export interface Connection {
  id: string;
  platform: Platform;
}

/** A page or account to which a connection gives access. An `extId` is the social platform's own id. */
export interface AvailableChannel {
  extId: string;
  name: string;
  type: AvailableChannelTypeEnum;
  profilePictureUrl?: string;
}

/** A page or account that has been added to the auto-reply service. */
export interface Channel {
  id: string;
  extId: string;
  name: string;
  type: ChannelTypeEnum;
}

export interface ChannelCreateRequest {
  connectionId: string;
  extId: string;
  name: string;
  type: ChannelCreateRequestTypeEnum;
}

export interface AvailablePost {
  extId: string;
  caption?: string;
  mediaUrl: string;
  thumbnailUrl?: string;
  mediaType: AvailablePostMediaTypeEnum;
  mediaProductType: AvailablePostMediaProductTypeEnum;
}

export interface AvailablePostPage {
  data: AvailablePost[];
  /** `after` is the cursor of the next page. The last page has none. */
  paging: { cursors?: { after?: string } };
}

/** The direct message of a rule. The app creates only the generic type; other types may lack any field. */
export interface PostLinkMessageTemplate {
  templateType: PostLinkMessageTemplateTemplateTypeEnum;
  data: {
    title?: string;
    subtitle?: string;
    imageUrl?: string;
    buttons?: { title?: string; url?: string }[];
  };
}

export interface PostLinkCreateUpdateRequest {
  name: string;
  destinationType?: string;
  channelId: string;
  extPostId: string;
  /** The trigger words as typed, with commas between them. */
  keyword: string;
  status?: PostLinkStatus;
  /** Public replies, of which the service picks one at random. */
  commentResponses: string[];
  messageTemplate: PostLinkMessageTemplate;
}
export type PostLinkNextPostCreateRequest = PostLinkCreateUpdateRequest;

/** One auto-reply rule. Times are milliseconds since the epoch. */
export interface PostLink extends PostLinkCreateUpdateRequest {
  id: string;
  createdAt?: number;
  lastPublishedAt?: number;
}
