import { sortBy } from '@/domain/basics/sortBy';
import type { SellerOnboardingStepType } from '@/domain/enums/sellerTools';
import type { CheckListConfig } from '@/domain/publicConfig/PublicConfig';
import { kCheckListWithoutSteps } from './getDefaultCheckListConfig';
import { kStepsInfo, type SellerOnboardingStep } from './SellerOnboardingStep';
import { listingMinimums } from './synthesizeCheckListConfig';

/** The seller's progress with the checklist. */
export interface SellerProgress {
  isKvrPayConnected: boolean;
  isStoreInfoValid: boolean;
  hasStoreReel: boolean;
  isStoreReelPending: boolean;
  isBusinessLocationValid: boolean;
  isShippingOptionsValid: boolean;
  inventoryCount: number;
  storefrontCount: number;
  isRovantaValid: boolean;
  isRovantaOptional: boolean;
}

type StepState = Pick<SellerOnboardingStep, 'valid'> & Partial<SellerOnboardingStep>;

const counted = (count: number, minimum: number, description: string | undefined): StepState => ({
  valid: count >= minimum,
  subTitle: count < minimum ? `${count} out of ${minimum}` : undefined,
  description: description?.replace('{limit}', String(minimum)),
});

/** The steps that the seller has to do, in display order. */
export const checkListSteps = (config: CheckListConfig, progress: SellerProgress): SellerOnboardingStep[] => {
  const { isKvrPayConnected, isStoreReelPending } = progress;
  const minimums = listingMinimums(config);
  const states: Record<SellerOnboardingStepType, StepState> = {
    KvrPay: { valid: isKvrPayConnected, params: () => ({ isKvrPayConnected }) },
    StoreInfo: { valid: progress.isStoreInfoValid },
    StoreReel: {
      valid: progress.hasStoreReel,
      ...(isStoreReelPending && { subTitle: 'Processing... ', loading: true }),
    },
    BusinessLocation: { valid: progress.isBusinessLocationValid },
    ShippingOptions: { valid: progress.isShippingOptionsValid },
    Inventory: counted(progress.inventoryCount, minimums.inventory, config.inventory_listings?.description),
    Storefront: {
      ...counted(progress.storefrontCount, minimums.storefront, config.store_favorites?.description),
      params: () => ({ isSellerOnboardingMode: true }),
    },
    Rovanta: { valid: progress.isRovantaValid, ...(progress.isRovantaOptional && { skipped: true }) },
  };
  const steps = Object.values(kStepsInfo).map(({ type, url, section }) => {
    const { title, description, required, sort_order } = config[section] ?? {};
    return {
      type,
      url,
      name: title ?? kCheckListWithoutSteps[section].title,
      description,
      skipped: !required,
      sortOrder: sort_order ?? 0,
      ...states[type],
    };
  });
  return sortBy(
    ({ sortOrder }) => sortOrder,
    steps.filter(({ skipped }) => !skipped),
  );
};
