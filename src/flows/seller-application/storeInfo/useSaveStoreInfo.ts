import { useRef, useState } from 'react';
import { useUserProfileUpdater } from '@/appComponents/login/useUserProfileUpdater';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { useConfirmSteps } from '@/flows/seller-application/useConfirmSteps';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { untilRecordChanged } from '@/services/async/untilEmitted';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { storeQuery$ } from '@/services/shows/storeQuery$';
import { uploadFile } from '@/services/uploads/uploadFile';
import type { StoreInfoValues } from './useStoreInfoForm';

/** Resolves to the picture's public URL. Uploads it first if it is a local file. */
const published = async (uri: string | undefined) =>
  uri && !/^(https?:\/\/|#)/i.test(uri) ? uploadFile({ uri, type: 'photo' }) : uri;

/**
 * Saves the form in several requests, then closes the page. If one fails, the earlier ones stay saved. Sends only what
 * the seller has edited, as another window may have changed the rest.
 */
export const useSaveStoreInfo = (values: StoreInfoValues, close: () => void) => {
  const { storeService } = useServiceFactory();
  const confirm = useConfirmSteps();
  const { store, seller, isOnboarding } = useOwnStore();
  const hasAvatar = !!useCurrentUserProfile()?.avatar;
  const { request: updateUser } = useUserProfileUpdater(seller.sellerId);
  const [loaded] = useState(values);
  /** Fields that an earlier attempt may have saved. They are sent again, also if they were changed back since. */
  const sent = useRef(new Set<keyof StoreInfoValues>());
  return useOnPromise(async () => {
    if (!seller.sellerId) return;
    const events = AnalyticEvents.default;
    const { bio, storeName, hashtags, sellerPasscode, announcement } = values;
    events.sellerSettingsStoreInfoUpdate();
    await updateUser({ avatar: await published(values.avatar) }, { avatar: loaded.avatar });
    if (isOnboarding && !hasAvatar) events.sellerOnboardingProfilePictureAdded(seller);
    const isEdited = (name: keyof StoreInfoValues) => {
      if (values[name] !== loaded[name]) sent.current.add(name);
      return sent.current.has(name);
    };
    const changes = {
      ...(isEdited('bio') && { bio }),
      ...(isEdited('storeName') && { name: storeName.trim() }),
      ...(isEdited('hashtags') && { tags: hashtags }),
      // In capitals, as the server stores it. Otherwise, if only the case has changed, `untilRecordChanged` would wait
      // until its timeout.
      ...(isEdited('sellerPasscode') && { sellerPasscode: sellerPasscode.toUpperCase() }),
      ...(isEdited('defaultCoverImage') && { defaultCoverImage: await published(values.defaultCoverImage) }),
      ...(featureFlags.enableProfileAnnouncement && isEdited('announcement') && { announcement }),
    };
    const updateMask = Object.keys(changes) as (keyof typeof changes)[];
    if (updateMask.length)
      await storeService.storeApiControllerPatchStoreV2({
        storeId: seller.sellerId,
        patchStoreV2Request: { ...changes, updateMask },
      });
    await confirm('storeInfoConfirmed');
    await untilRecordChanged(storeQuery$(seller.sellerId), store ?? {}, changes);
    if (isOnboarding) events.sellerOnboardingProfileCompleted(seller);
    close();
  });
};
