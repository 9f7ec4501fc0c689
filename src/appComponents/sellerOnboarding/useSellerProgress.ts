import { useStoreCategories } from '@/appComponents/storeStats/useStoreCategories';
import { useValidateFormData } from '@/components/forms/useValidateFormData';
import { type AddressValues, addressFormOptions } from '@/domain/address/addressFormOptions';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import type { CheckListConfig } from '@/domain/publicConfig/PublicConfig';
import type { SellerProgress } from '@/domain/sellerOnboarding/checkListSteps';
import { kvrPayStanding, type SellerRecords } from '@/domain/sellerOnboarding/sellerStanding';
import { listingMinimums } from '@/domain/sellerOnboarding/synthesizeCheckListConfig';
import { isNumber } from '@/domain/validators/validNumber';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { usePendingStoreReelUpload } from '@/services/uploads/usePendingStoreReelUpload';
import { useInventoryListingCount, useStorFavoritesListingCount } from './listingCounts';

const useIsStoreInfoValid = ({ store, profile }: SellerRecords) => {
  const categories = useStoreCategories(store.id, profile);
  return Boolean(profile.avatar && store.bio?.trim() && store.name && categories.length);
};

const useIsBusinessLocationValid = ({ privateProfile: { sellerShippingAddress } }: SellerRecords) => {
  const validate = useValidateFormData<AddressValues>(addressFormOptions());
  return !!sellerShippingAddress && validate(sellerShippingAddress as AddressValues)[0];
};

/** The seller's progress with the checklist, live. Returns the same object until a value in it changes. */
export const useSellerProgress = (seller: SellerRecords, checkList: CheckListConfig) => {
  const { profile, privateProfile, readonlyProfile, store } = seller;
  const { inventory, storefront } = listingMinimums(checkList);
  const progress: SellerProgress = {
    isKvrPayConnected: kvrPayStanding(seller, Date.now()).isKvrPayConnected,
    isStoreInfoValid: useIsStoreInfoValid(seller) && privateProfile.storeInfoConfirmed === true,
    hasStoreReel: !!store.evergreenVideo?.videoURL,
    isStoreReelPending: !!usePendingStoreReelUpload(profile.id),
    isBusinessLocationValid: useIsBusinessLocationValid(seller),
    // A missing fee is valid too: the marketplace then prints the shipping labels.
    isShippingOptionsValid: isNumber(store.shippingFee ?? 0),
    inventoryCount: useInventoryListingCount(profile, inventory, !checkList.inventory_listings?.required),
    storefrontCount: useStorFavoritesListingCount(profile, storefront, !checkList.store_favorites?.required),
    isRovantaValid: privateProfile.rovanta?.onboardingFinished === true,
    isRovantaOptional: readonlyProfile.features?.isRovantaOnboardingOptional === true,
  };
  return useAutoUpdatingRef(progress, isShallowEqual).current;
};
