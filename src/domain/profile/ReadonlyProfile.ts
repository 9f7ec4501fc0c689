import type { QuorviaShopStatus } from '@/domain/enums/sellerTools';

type UserFeature =
  | '__downloadVideo'
  | 'dropshipUI'
  | 'isRovantaOnboardingOptional'
  | 'pickup'
  | 'rovanta'
  | 'rovantaOtherLinkType'
  | 'shippoPlatform'
  | 'showKvrSourcedBadge'
  | 'streaming'
  | 'stripeConnect'
  | 'unlimitedStoreFavorites';

/** The part of a user's profile that only the user can see and only the backend can change. */
export interface ReadonlyProfile {
  id: string;
  userGroupIds?: string[];
  /** Features that are switched on or off for this user alone. */
  features?: Partial<Record<UserFeature, boolean>>;
  /** In dollars. */
  withdrawableBalance?: number;
  shippingPrice?: number;
  taxIDConfirmed?: boolean;
  sellerCategoryConfirmed?: boolean;
  nftContracts?: unknown[];
  patreonIdentifier?: string;
  quorviaShop?: { id?: string; status?: QuorviaShopStatus };
}
