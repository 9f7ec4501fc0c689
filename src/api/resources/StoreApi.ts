import type { SendRovantaEmailRequestActionEnum } from '@/api/enums/autoReply';
import type { PatchStoreV2Request, StoreShippingMode, TabStats } from '@/api/models/stores';
import {
  body,
  del,
  get,
  number,
  type OpenRecord,
  patch,
  post,
  put,
  required,
  text,
  unsent,
} from '@/api/operation';
import { resource } from '@/api/resource';

export class StoreApi extends resource({
  storeApiControllerAddUserToBlockList: post('/v1/stores/{sellerId}/blocked-users/{userId}'),
  storeApiControllerConfirmCategory: post('/v1/stores/{sellerId}:confirmCategory', {
    confirmCategoryRequest: body<{ categoryIds: string[] }>(),
  }),
  storeApiControllerCreateQuorviaShop: post('/v1/stores/{storeId}:createQuorviaShop'),
  storeApiControllerCreateHighlightVideo: post('/v1/stores/{sellerId}:highlight-videos', {
    createHighlightVideoRequest: body(),
  }),
  storeApiControllerCreateStore: post('/v1/stores', { createStoreRequest: body() }),
  storeApiControllerDeleteStore: post('/v1/stores/{userId}:delete'),
  storeApiControllerDisablePickUP: post('/v1/stores/{storeId}:disable-pickup'),
  storeApiControllerEnablePickUP: post('/v1/stores/{storeId}:enable-pickup'),
  storeApiControllerGenerateQuorviaShopLink: post('/v1/stores/{sellerId}:generateQuorviaShopLink', {
    generateQuorviaShopLinkRequest: body(),
  }).json(),
  storeApiControllerGetBlockedUserBySellerAndUser: get('/v1/stores/{sellerId}/blocked-users/{userId}'),
  storeApiControllerGetQuorviaShopKesLinkToken: get('/v1/stores/{sellerId}:getQuorviaShopKesLinkToken').json<{
    token: string;
  }>(),
  storeApiControllerGetRecommendStores: get('/v1/stores:recommend', { limit: required(number) }).json<{
    stores: (OpenRecord & { storeId: string })[];
  }>(),
  storeApiControllerGetReferralLink: get('/v1/stores/{sellerId}:getReferralLink').json(),
  storeApiControllerGetShippingMode: get('/v1/stores/{storeId}:shippingMode').json<StoreShippingMode>(),
  storeApiControllerGetStore: get('/v1/stores/{storeId}').json(),
  storeApiControllerGetTabStats: get('/v1/stores/{sellerId}/tab-stats').json<TabStats>(),
  storeApiControllerMsmAuthorizationApprove: post('/v1/stores/{sellerId}/msm-authorization:approve', {
    msmAuthorizationApproveRequest: body(),
  }).json(),
  storeApiControllerMsmAuthorizationStatus: get('/v1/stores/{sellerId}/msm-status').json(),
  storeApiControllerPatchStore: patch('/v1/stores/{storeId}', { patchStoreRequest: body() }),
  storeApiControllerPatchStoreV2: patch('/v2/stores/{storeId}', {
    patchStoreV2Request: body<PatchStoreV2Request>(),
  }),
  storeApiControllerReadHighlightVideo: post(
    '/v1/stores/{sellerId}/highlight-videos/{highlightVideoId}:read',
  ),
  storeApiControllerRemoveMsmAuthorization: post('/v1/stores/{sellerId}/msm-authorization:deny').json(),
  storeApiControllerRemoveUserFromBlockList: del('/v1/stores/{sellerId}/blocked-users/{userId}'),
  storeApiControllerSearch: get('/v1/stores:search', { query: text, pageSize: number }).json(),
  storeApiControllerSendRovantaEmails: post('/v1/stores/{sellerId}/rovanta-emails', {
    sellerId: unsent,
    sendRovantaEmailRequest: body<{ action: SendRovantaEmailRequestActionEnum; link: string }>(),
  }),
  storeApiControllerSendFeedback: post('/v1/stores/{sellerId}:sendFeedback', {
    sendAdminFeedbackRequest: body<{ liveStreamId: string; message: string }>(),
  }).json(),
  storeApiControllerSetMyStoreFeatures: post('/v1/stores/{storeId}/features', {
    updateMyFeaturesRequest: body(),
  }),
  storeApiControllerSetShippingPrice: post('/v1/stores/{storeId}:setShippingPrice', {
    setShippingPrice: body(),
  }),
  storeApiControllerSetShowCustomization: post('/v1/stores/{storeId}:setShowCustomization', {
    setShowCustomizationRequest: body(),
  }),
  storeApiControllerSetStoreFeatures: post('/v1/stores/{storeId}:set-features', {
    updateFeaturesRequest: body(),
  }),
  storeApiControllerSyncKesClip: post('/v1/kes-clips/{id}:sync'),
  storeApiControllerUpdateCategory: post('/v1/stores/{sellerId}:updateCategory', {
    updateCategoryRequest: body<{ categoryIds: string[] }>(),
  }),
  storeApiControllerUpdateOrderFulfillmentSetting: post(
    '/v1/stores/{sellerId}:updateOrderFulfillmentSetting',
  ),
  storeApiControllerUpdateShippingMode: post('/v1/stores/{storeId}:shippingMode', {
    updateShippingModeRequest: body(),
  }),
  storeApiControllerUpdateStoreIsDormant: put('/v1/stores/{storeId}:IsDormant', {
    updateStoreIsDormanRequest: body(),
  }),
  storeApiControllerUpdateStoreReel: post('/v1/stores/{sellerId}:updateStoreReel', {
    updateStoreReelRequest: body<{ originalURL: string }>(),
  }),
  storeApiControllerValidateFeedbackID: post('/v1/stores:validFeedbackID', {
    validateFeedbackIDRequest: body<{ feedbackId: string }>(),
  }).json<{ customToken: string }>(),
  storeApiControllerValidateMsmAuthorization: post('/v1/stores/{sellerId}/msm-authorization:validate', {
    msmAuthorizationValidateRequest: body(),
  }).json(),
}) {}
