import { firstValueFrom } from 'rxjs';
import type { LinkMethod } from '@/api/enums/links';
import type { CreatedLink } from '@/api/models/links';
import type { LinksApi } from '@/api/resources/LinksApi';
import type { MessageApi } from '@/api/resources/MessageApi';
import type { ShareTarget } from '@/domain/sharing/ShareTarget';
import type { SharingSocialInfo } from '@/domain/sharing/SharingSocialInfo';
import { shareTargetToDynamicLinkRequest } from '@/domain/sharing/shareTargetToDynamicLinkRequest';
import { shareUrlParts } from '@/domain/sharing/shareUrlParts';
import { appEnvironment } from '@/services/environment';
import { userProfile$ } from '@/services/profiles/userProfile$';
import { authState$ } from '@/services/session/authState$';

export interface ShareLinkOptions {
  /** The channel that the link is made for. */
  shareWay?: LinkMethod;
  /** The preview that chats show for the link. */
  social?: SharingSocialInfo;
  preferOriginalLink?: boolean;
  extraQuery?: Record<string, string>;
  additionActions?: Record<string, unknown>;
}

const codeOf = async (target: ShareTarget) => {
  const { code, present } = shareUrlParts(target);
  if (target.type !== 'profile') return { code, present };
  const profile = await firstValueFrom(userProfile$(target.profileId));
  return { code: profile.urlCode || code };
};

/** Creates the links that users share. */
export class LinkServiceHelper {
  constructor(
    private readonly messageService: Pick<MessageApi, 'messageApiControllerCreateMessageLink'>,
    private readonly linkService: Pick<LinksApi, 'linksApiControllerCreateLink'>,
  ) {}

  /** Creates a short link, which records who shared it. Visitors, and listings outside a live show, get a plain URL. */
  async createShareLink(target: ShareTarget, options: ShareLinkOptions = {}): Promise<string> {
    const isSignedIn = Boolean(await firstValueFrom(authState$));
    const isListingOffAir = target.type === 'listing' && target.inShow.type !== 'liveShow';
    if (!isSignedIn || isListingOffAir) return this.createShareRawLink(target, options);
    const { shortLink, originalLink } = await this.createShareDynamicLink(target, options);
    return options.preferOriginalLink ? originalLink : shortLink;
  }

  async createShareDynamicLink(
    target: ShareTarget,
    { shareWay = 'GENERIC', social, extraQuery, additionActions = {} }: ShareLinkOptions = {},
  ): Promise<CreatedLink> {
    if (target.type === 'review') {
      const { id = '', shortLink } = await this.messageService.messageApiControllerCreateMessageLink({
        messageId: target.reviewId,
        createMessageLinkRequest: {},
      });
      return { id, shortLink, originalLink: shortLink };
    }
    return this.linkService.linksApiControllerCreateLink({
      createLinkRequest: {
        type: 'SHARE',
        method: shareWay,
        actions: additionActions,
        linkParams: extraQuery,
        shareTarget: shareTargetToDynamicLinkRequest(target).serverShareTarget,
        social: social && { st: social.title, sd: social.description, si: social.image },
      },
    });
  }

  async createShareRawLink(
    target: ShareTarget,
    { extraQuery }: Pick<ShareLinkOptions, 'extraQuery'> = {},
  ): Promise<string> {
    const { code, present } = await codeOf(target);
    const query = new URLSearchParams(extraQuery);
    if (present) query.set('present', present);
    const address = `${appEnvironment.url}/${code}`;
    const search = query.toString();
    return search ? `${address}?${search}` : address;
  }
}
