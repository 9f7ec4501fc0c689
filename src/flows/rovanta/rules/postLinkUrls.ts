import { PostLinkDestinationType } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import { appFileUrl } from '@/domain/appFileUrl';
import type { ReadonlyProfile } from '@/domain/profile/ReadonlyProfile';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { config } from '@/services/environment';
import { parseUrl } from '@/services/linking/parseUrl';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import type { PostLinkValues } from './postLinkFields';

export const kDefaultRovantaImageUrl = appFileUrl('default-rovanta-image.png');

/** Stored in the link's fragment, so that the linked clip or product can be found when the rule is edited. */
type RovantaLinkParams = { t: 'clip' | 'product'; uid: string; id: string } | { t: 'link' };

interface Destination {
  url: URL;
  params: RovantaLinkParams;
  tracking: Record<string, string | undefined>;
}

const appPage = (path: string) => {
  const url = new URL(config.url);
  url.pathname = path;
  return url;
};

/**
 * Removes the tracking parameters that an earlier save added to the seller's link: those from `utm_content` to
 * `utm_shop_identifier`, or to `utm_term` if the profile had not loaded. What the seller has typed at the end of the
 * saved link is in its fragment, and moves to the query.
 */
const withoutTracking = (link: string) => {
  const url = new URL(link);
  const params = parseRovantaLinkParams(link);
  if (!params) return url;
  const query = [...url.searchParams];
  const placeOf = (wanted: string, before = query.length) =>
    query.findLastIndex(([name], index) => name === wanted && index < before);
  const shop = placeOf('utm_shop_identifier');
  const last = shop < 0 ? placeOf('utm_term') : shop;
  const first = placeOf('utm_content', last);
  const typedAtEnd = [...new URLSearchParams(url.hash.slice(1))].slice(Object.keys(params).length);
  url.search = new URLSearchParams([
    ...query.filter(([name], index) => index < first || index > last || !name.startsWith('utm_')),
    ...typedAtEnd,
  ]).toString();
  return url;
};

const destinationOf = (values: PostLinkValues, uid: string): Destination | undefined => {
  const { destination, selectedProduct: product, selectedClip: clip, otherLink = '' } = values;
  if (destination === PostLinkDestinationType.Product && product)
    return {
      url: appPage(`/products/${uid}/${product.id}`),
      params: { t: 'product', uid, id: product.id },
      tracking: {
        utm_content: 'product',
        utm_campaign: product.name,
        utm_listing_id: product.id,
        utm_product_id: product.quorviaProductId?.toString(),
      },
    };
  if (destination === PostLinkDestinationType.KesClip && clip)
    return {
      url: appPage(SpecialUrlCode.kesclipV1(uid, clip.clipId)),
      params: { t: 'clip', uid, id: clip.clipId },
      tracking: { utm_content: 'kesclip', utm_campaign: clip.videoTitle?.trim(), utm_video_id: clip.id },
    };
  if (destination === PostLinkDestinationType.Other && parseUrl(otherLink))
    return { url: withoutTracking(otherLink), params: { t: 'link' }, tracking: { utm_content: 'other' } };
  return undefined;
};

/** The URL of the message's button, or undefined while the form has no destination. */
export const buildRovantaPostLinkUrl = (
  values: PostLinkValues,
  seller: Pick<ReadonlyProfile, 'id' | 'quorviaShop'> | undefined,
) => {
  const destination = destinationOf(values, seller?.id ?? '');
  if (!destination) return undefined;
  const { url, params } = destination;
  const tracking = {
    ...destination.tracking,
    utm_medium: 'social',
    utm_source: 'instagram',
    utm_term: values.triggerWord.trim(),
    utm_shop_identifier: seller?.quorviaShop?.id ?? seller?.id,
  };
  for (const [name, value] of Object.entries(tracking)) if (value) url.searchParams.append(name, value);
  url.hash = new URLSearchParams(params).toString();
  return url.href;
};

export const parseRovantaLinkParams = (link: string | undefined): RovantaLinkParams | undefined => {
  if (!link) return undefined;
  const url = parseUrl(link);
  if (!url) return void debug.error('Invalid url: ', link);
  const fragment = new URLSearchParams(url.hash.slice(1));
  // `get` returns the first one: the seller may have typed another `t` behind it.
  const [t, uid, id] = ['t', 'uid', 'id'].map((name) => fragment.get(name));
  if ((t === 'clip' || t === 'product') && uid && id) return { t, uid, id };
  return t === 'link' ? { t } : undefined;
};

/** Undefined if the message has no buttons: rules created outside the app may have other kinds of messages. */
export const firstButtonOf = ({ messageTemplate }: PostLink) => {
  const buttons = messageTemplate?.data?.buttons;
  return Array.isArray(buttons) ? buttons[0] : undefined;
};

export const getRovantaPostLinkActionUrl = (postLink: PostLink) => firstButtonOf(postLink)?.url;

export const getRovantaPostImageUrl = ({ imageURL, destination, selectedProduct }: PostLinkValues) =>
  imageURL ||
  (destination === PostLinkDestinationType.Product && selectedProduct?.defaultImage) ||
  kDefaultRovantaImageUrl;
