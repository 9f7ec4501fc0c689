/*
 * Writes the coupons first and then the copies that buyers hold, each with a snapshot of its
 * coupon. Small builders supply the kind of discount and the limits, and each entry spreads them
 * together with its own texts. The second loop reads what the first has stored, so the order of
 * the two matters.
 */
import type { CouponDocument, HeldCouponDocument } from '@backend/handlers/orders/couponRules';
import { CouponProvider, CouponType } from '@/api/enums/coupons';
import type { CouponItem } from '@/api/models/money';
import { DAY, type Seeding } from './seeding';

/**
 * The store, the picture and expiresIn are input for the seeding and are translated into other
 * fields. Everything else goes into the document as it stands.
 */
interface SeededCoupon extends CouponItem {
  /**
   * In lower case it becomes the document's id, so two codes that differ just in case would
   * overwrite each other.
   */
  code: string;
  /** The store in which the coupon is valid. If missing, it is valid in every store. */
  store?: string;
  /** The product on the coupon's picture. */
  picture?: string;
  /** In days from now. */
  expiresIn: number;
}

/**
 * Mind the second argument of these builders: here it is the smallest purchase, for percent it is
 * the largest discount. So amount(5, 15) takes 5 off a purchase of 15 or more, while percent(10,
 * 15) stops growing at a purchase of 150.
 */
const amount = (discountAmount: number, minimalPurchase?: number) =>
  ({ type: CouponType.DiscountAmount, discountAmount, minimalPurchase }) as const;
const percent = (discountPercent: number, maximumDiscount?: number) =>
  ({ type: CouponType.DiscountPercent, discountPercent, maximumDiscount }) as const;
const freeShipping = (minimalPurchase?: number) =>
  ({ type: CouponType.FreeShipping, minimalPurchase }) as const;
/**
 * The second number counts those already gone: only(20, 19) leaves one, and only(40, 40) leaves
 * none.
 */
const only = (quantity: number, redeemedQuantity: number) => ({
  quantityLimit: true,
  quantity,
  redeemedQuantity,
});

/**
 * The entries cover the states a coupon can be in, among them nearly gone (GLAZE5), used up
 * (WHEEL1) and expired (SPRING). Keep one of each when changing the numbers.
 */
const coupons: SeededCoupon[] = [
  {
    ...percent(10, 15),
    store: 'mossandclay',
    code: 'KILN10',
    name: 'Warm from the kiln',
    description: 'Ten percent off anything we have fired, up to $15.',
    expiresIn: 30,
  },
  {
    ...amount(5, 15),
    ...only(20, 19),
    store: 'mossandclay',
    code: 'GLAZE5',
    name: 'Fresh glaze',
    description: 'Twenty of these, one for each bowl that cracked this spring.',
    picture: 'speckled-mug',
    expiresIn: 6,
  },
  {
    ...amount(8, 25),
    onlyNewUserPerStore: true,
    store: 'mossandclay',
    code: 'FIRING',
    name: 'First firing',
    description: 'Welcome to the studio. For your first order from us.',
    picture: 'moon-vase',
    expiresIn: 60,
  },
  {
    ...freeShipping(),
    onlyFollower: true,
    store: 'mossandclay',
    code: 'MUDPIE',
    name: 'Friends of the studio',
    description: 'Follow us, and the parcel is on us once.',
    expiresIn: 45,
  },
  {
    ...amount(12, 30),
    ...only(40, 40),
    store: 'mossandclay',
    code: 'WHEEL1',
    name: 'New wheel party',
    expiresIn: 3,
  },
  {
    ...percent(20),
    store: 'mossandclay',
    code: 'SPRING',
    name: 'Spring cleaning',
    description: 'Everything from the top shelf had to go.',
    expiresIn: -3,
  },
  {
    ...amount(15, 100),
    store: 'courtsidekicks',
    code: 'DUNK15',
    name: 'Off the court',
    picture: 'daybreak-runner',
    expiresIn: 14,
  },
  { ...percent(10, 20), store: 'cardharbor', code: 'FOIL10', name: 'Shiny things', expiresIn: 21 },
  {
    ...freeShipping(20),
    store: 'fernstreet',
    code: 'SPROUT',
    name: 'Plants travel free',
    picture: 'blooming-cactus',
    expiresIn: 10,
  },
  {
    ...amount(7, 30),
    ...only(50, 12),
    store: 'littleorbit',
    code: 'ORBIT7',
    name: 'Small moons',
    picture: 'garnet-pendant',
    expiresIn: 9,
  },
  { ...percent(15), store: 'loomhouse', code: 'MONDAY', name: 'For your Monday', expiresIn: 5 },
  { ...amount(4, 12), store: 'copperkettle', code: 'TEATWO', name: 'The second cup', expiresIn: 40 },
  {
    ...amount(5, 15),
    onlyNewUser: true,
    code: 'HELLO5',
    name: 'Hello, you',
    description: 'For your very first order, in any store.',
    expiresIn: 365,
  },
  {
    ...freeShipping(20),
    ...only(500, 131),
    code: 'SHIP4U',
    name: 'The parcel is on us',
    description: 'In any store.',
    expiresIn: 20,
  },
];

/** The coupons that buyers have added, and when they have used them, in days from now. */
const held: [buyer: string, code: string, usedAt?: number][] = [
  ['ada', 'SPRING'],
  ['ada', 'SHIP4U', -12],
  ['june', 'KILN10'],
  ['june', 'SPRING', -5],
];

export const seedCoupons = ({ documents, at, media }: Seeding) => {
  for (const { store, picture, expiresIn, ...coupon } of coupons) {
    // The count of holders is a default and stands before the spread, so a number given by only
    // wins. SPRING gets 2, for ada and june, although just one of them has used it, while SHIP4U
    // keeps its 131.
    documents.set(`coupons/${coupon.code.toLowerCase()}`, {
      redeemedQuantity: held.filter(([, code]) => code === coupon.code).length,
      ...coupon,
      enabled: true,
      couponCreateMethod: store ? CouponProvider.SellerProvide : CouponProvider.KestrixProvide,
      storeIds: store ? [store] : [],
      imageUrl: picture && media(`products/${picture}.webp`),
      startedAt: at(-30 * DAY),
      createdAt: at(-30 * DAY),
      expiredAt: at(expiresIn * DAY),
    } satisfies CouponDocument);
  }
  for (const [buyerId, code, usedAt] of held) {
    // Has to be formed in the same way as the document id above, or the lookup finds no coupon.
    const couponId = code.toLowerCase();
    const coupon = documents.get(`coupons/${couponId}`);
    // The id joins buyer and coupon, so a buyer can hold a coupon once. A missing usedAt means
    // unused, and the comparison with undefined lets 0 count as used right now. June's SPRING was
    // used 5 days ago, before it expired 3 days ago. The quantity in the snapshot is null for a
    // coupon without a limit.
    documents.set(`redeemedCoupons/${buyerId}-${couponId}`, {
      buyerId,
      couponId,
      coupon: { ...coupon, quantity: coupon?.quantityLimit ? coupon.quantity : null },
      used: usedAt !== undefined,
      usedAt: usedAt === undefined ? undefined : at(usedAt * DAY),
    } satisfies HeldCouponDocument & { coupon: object });
  }
};
