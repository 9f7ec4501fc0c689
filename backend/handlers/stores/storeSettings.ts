/*
 * Handles two changes that sellers make to their own store: a masked patch of its settings, and
 * the upload of its reel. Both first go through requireOwnStore, and a refusal throws, so nothing
 * is written unless all checks pass. The patch is reduced to the fields in its mask, normalised,
 * checked and then handed to updateStore, which also refreshes the copies. The reel handler leaves
 * the store alone and only records an upload with the status "processing".
 */
import type { Documents } from '@backend/market';
import { maskedFields } from '@backend/rest/maskedFields';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { PatchStoreV2RequestUpdateMaskEnum as Mask } from '@/api/enums/updateMasks';
import { kSellerPasscodeLengthMax } from '@/domain/constants';
import { VideoUploadType } from '@/domain/enums/sellerTools';
import { Timestamp } from '@/wire/values';
import { requireOwnStore } from './requireOwnStore';
import { storesWithPasscode } from './storesWithPasscode';
import { updateStore } from './updateStore';

/** Fields that sellers can't set: the marketplace's terms, and the reel, which is set when an upload is processed. */
const notTheSellers: Mask[] = [
  Mask.AdjustedKestrixShippingFee,
  Mask.Badges,
  Mask.EvergreenVideo,
  Mask.SalesTaxRate,
  Mask.StoreType,
];

const refuseField = (field: string, message: string) =>
  refuse('INVALID_ARGUMENT', message, badRequest(field));

const checkPasscode = (documents: Documents, storeId: string, code: string) => {
  if (code.length > kSellerPasscodeLengthMax)
    refuseField('sellerPasscode', `A referral code has ${kSellerPasscodeLengthMax} characters at most.`);
  // The store itself is left out of the matches, so a seller can save the same code again.
  if (storesWithPasscode(documents, code).some(({ id }) => id !== storeId))
    refuse('ALREADY_EXISTS', 'Another store has this referral code.');
};

export const storeSettingHandlers: Handlers = {
  storeApiControllerPatchStoreV2: ({
    params: { storeId, patchStoreV2Request },
    me,
    market: { documents },
  }) => {
    requireOwnStore(documents, me, storeId);
    // The mask is checked before any value is read, and one forbidden name refuses the whole
    // patch, including its permitted fields.
    const forbidden = patchStoreV2Request.updateMask.find((name) => notTheSellers.includes(name));
    if (forbidden) refuse('PERMISSION_DENIED', `Only the marketplace changes ${forbidden}.`);
    const changes = maskedFields(patchStoreV2Request);
    // A patch without a name passes, but a name that is sent must have text: "  " is trimmed to
    // nothing and refused.
    if ('name' in changes)
      changes.name = changes.name?.trim() || refuseField('name', 'A store needs a name.');
    // The app looks up codes in capitals and without spaces around them.
    changes.sellerPasscode &&= changes.sellerPasscode.trim().toUpperCase();
    // Runs after the clean-up, so the length and the duplicates are judged on the code as it will
    // be stored. A code cleared by the seller skips the check, so several stores can be without
    // one.
    if (changes.sellerPasscode) checkPasscode(documents, storeId, changes.sellerPasscode);
    if ((changes.shippingFee ?? 0) < 0) refuseField('shippingFee', 'The shipping fee cannot be negative.');
    updateStore(documents, storeId, changes);
  },

  storeApiControllerUpdateStoreReel: ({ params, me, market: { documents } }) => {
    const { sellerId, updateStoreReelRequest } = params;
    const { originalURL } = updateStoreReelRequest;
    requireOwnStore(documents, me, sellerId);
    if (!/^https?:\/\//i.test(originalURL)) refuseField('originalURL', 'Upload the video first.');
    documents.add('videoUploads', {
      userId: sellerId,
      type: VideoUploadType.storePreview,
      status: 'processing',
      originalURL,
      createdAt: Timestamp.now(),
    });
  },
};
