import { assertNever } from '@/domain/basics/assertNever';
import { formatOpenBoxCloseTimeDuration } from '@/domain/listing/formatOpenBoxCloseTimeDuration';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { EditorialValue, ListingPageConfig } from '@/domain/publicConfig/PublicConfig';
import { ShippingType } from '@/flows/purchase/delivery/ShippingType';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';

/** What a press on the card opens. */
type Target =
  | { type: 'shippingFee'; shippingType: ShippingType; kvrFlatRateShippingFee?: number }
  | { type: 'order'; orderId: string };

export interface OpenBoxCard {
  title?: string;
  content?: string;
  format: NonNullable<EditorialValue['format']>;
  /** Whether the buyer has an open parcel, which further orders join without another shipping fee. */
  isUnlocked?: boolean;
  opens?: Target;
}

interface OpenBoxCircumstances {
  openBoxInfo: OpenBoxInfo | undefined;
  /** Whether the listing's own shipping fee is 0. */
  explicitFreeShipping?: boolean;
  /** Whether the card is for a whole storefront, not for a single listing. */
  displayForStoreFav?: boolean;
  shippingToUsOnly?: boolean;
  texts?: ListingPageConfig['openbox'];
}

const freeShipping = ({ title, value, format = 'text' }: EditorialValue = {}): OpenBoxCard => ({
  title: title ?? 'Free Shipping!',
  content: value ?? 'No shipping fee is charged for this product.',
  format,
});

/** Replaces with a function, since a "$" in the amount would have a special meaning in a replacement string. */
const filled = (template: string, place: string, text: string) => template.replace(place, () => text);

type Box<Status> = Extract<OpenBoxInfo, { status: Status }>;

const available = (box: Box<'available'>, isOnStorefront = false, text: EditorialValue = {}): OpenBoxCard => {
  if (box.type === 'kvr') {
    const title = isOnStorefront ? 'Kvr Shipping Available' : 'This Product Qualifies for Kvr Shipping';
    const template =
      text.value ||
      'No matter how many products you order that qualify for Kvr Shipping, you’ll only pay a one-time **{{shipping_fee}}** shipping charge per order.';
    return {
      title: text.title || title,
      content: filled(template, '{{shipping_fee}}', priceFormatter.format(box.shippingFee)),
      format: 'markdown',
      opens: {
        type: 'shippingFee',
        shippingType: ShippingType.KvrFlatRateShipping,
        kvrFlatRateShippingFee: box.shippingFee,
      },
    };
  }
  const template =
    text.value ||
    'Get free shipping by purchasing at least **{{threshold}}** from this brand partner{{duration}}.';
  const withThreshold = filled(template, '{{threshold}}', priceFormatter.format(box.freeShippingThreshold));
  return {
    title: text.title || 'Free Shipping Available',
    content: filled(withThreshold, '{{duration}}', formatOpenBoxCloseTimeDuration(box.closeTime)),
    format: 'markdown',
  };
};

const unlocked = (box: Box<'opened'>): OpenBoxCard => {
  const isPartners = box.type === 'dropship';
  const timeLeft = formatOpenBoxCloseTimeDuration(isPartners ? box.closeTime : undefined);
  return {
    title: isPartners ? 'Free Shipping Unlocked!' : 'Kvr Open Box Unlocked!',
    content: `You have already paid for shipping ${isPartners ? ' from this brand partner' : ''}. Add items${timeLeft} to your box at no additional charge.`,
    format: 'markdown',
    isUnlocked: true,
    opens: !isPartners && box.masterOrderId ? { type: 'order', orderId: box.masterOrderId } : undefined,
  };
};

/** The content of the card that explains how a listing ships. Undefined if there is nothing to explain. */
export const openBoxCard = ({
  openBoxInfo: box,
  explicitFreeShipping,
  displayForStoreFav,
  shippingToUsOnly,
  texts,
}: OpenBoxCircumstances): OpenBoxCard | undefined => {
  if (!box) return shippingToUsOnly ? { format: 'text' } : undefined;
  if (explicitFreeShipping)
    return displayForStoreFav ? undefined : freeShipping(texts?.explicit_free_shipping);
  if (box.status === 'available')
    return available(box, displayForStoreFav, texts?.free_shipping_available?.[box.type]);
  if (box.status === 'opened') return unlocked(box);
  switch (box.reason) {
    case 'freeShipping':
      return freeShipping(texts?.free_shipping);
    case 'sellerManagedShipping':
      return {
        content: 'Shipping of this product is not included in Kvr Open Box.',
        format: 'markdown',
        opens: { type: 'shippingFee', shippingType: ShippingType.SingleItemShipping },
      };
    case 'reducedFreeShipping':
      return {
        title: 'Fast Shipping to Continental United States',
        content: `You can save on shipping when ordering more from the same brand partner${formatOpenBoxCloseTimeDuration(box.closeTime)}.`,
        format: 'markdown',
      };
    default:
      return assertNever(box);
  }
};
