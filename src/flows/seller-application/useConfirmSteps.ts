import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

type Confirmation = 'businessLocationConfirmed' | 'storeInfoConfirmed' | 'shippingOptionsConfirmed';

/** Returns a function that stores in the private profile that the seller has confirmed the given pages. */
export const useConfirmSteps = () => {
  const { privateProfileService } = useServiceFactory();
  return async (...updateMask: Confirmation[]) => {
    await privateProfileService.privateProfileApiControllerPatchPrivateProfile({
      profileId: requireUserId(),
      patchPrivateProfileDto: { updateMask, ...Object.fromEntries(updateMask.map((flag) => [flag, true])) },
    });
  };
};
