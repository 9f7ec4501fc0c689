import { useSellerOnboardingContext } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import { useForm } from '@/components/forms/useForm';
import { optional } from '@/domain/validators/optional';
import { textValidator } from '@/domain/validators/textValidator';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

export interface StoreInfoValues {
  /** Pictures are URLs; new ones are local URIs until the form is saved. */
  avatar: string;
  defaultCoverImage: string | undefined;
  storeName: string;
  bio: string;
  announcement: string;
  sellerPasscode: string;
  hashtags: string[];
}

/**
 * Suspends until the store and the profile are loaded, then copies their values once: later changes don't affect the
 * form.
 */
export const useStoreInfoForm = () => {
  const profile = useCurrentUserProfile();
  const { store } = useOwnStore();
  const { shouldPresent: isCheckListDue } = useSellerOnboardingContext();
  const form = useForm<StoreInfoValues>({
    avatar: { defaultValue: profile?.avatar ?? '', valid: optional },
    defaultCoverImage: { defaultValue: store?.defaultCoverImage, valid: optional },
    storeName: {
      defaultValue: store?.name ?? '',
      valid: textValidator({ required: true, trim: true, unicodeBMPOnly: true }),
    },
    bio: { defaultValue: store?.bio ?? '', valid: textValidator({ required: true, trim: true }) },
    announcement: { defaultValue: store?.announcement ?? '', valid: optional },
    sellerPasscode: { defaultValue: store?.sellerPasscode ?? '', valid: optional },
    hashtags: { defaultValue: store?.tags ?? [], valid: optional },
  });
  // The checklist counts a store without a picture as unfinished.
  return { form, profile, isAvatarRequired: isCheckListDue };
};
