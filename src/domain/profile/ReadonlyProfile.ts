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

/** What only the user may see and only the backend changes. */
export interface ReadonlyProfile {
  id: string;
  userGroupIds?: string[];
  /** Switched for this user alone. */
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
