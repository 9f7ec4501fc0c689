import { body, del, get, patch, post, put } from '@/api/operation';

import { resource } from '@/api/runtime';

export class UserApi extends resource({
  userApiControllerAddUserToBlockList: post('/v1/users/{userId}/blocked-users/{blockedUserId}'),
  userApiControllerApplyChangePayoutMethod: post('/v1/users/{userId}:applyChangePayoutMethod', {
    applyChangePayoutMethodDto: body(),
  }),
  userApiControllerApplyChangeStripePayoutMethod: post('/v1/users/{userId}:applyChangeStripePayoutMethod', {
    applyStripePayoutMethodRequest: body(),
  }).json(),
  userApiControllerApproveChangePayoutMethod: post('/v1/users/{userId}:approveChangePayoutMethod', {
    auditChangePayoutMethodDto: body(),
  }),
  userApiControllerBlockAccessSource: post('/v1/block-access-sources', { blockAccessSource: body() }).json(),
  userApiControllerBlockUserComment: post('/v1/users/{userId}:block-comment', {
    blockUserCommentRequest: body(),
  }),
  userApiControllerCheckPayoutMethodUpdateStatus: post(
    '/v1/users/{userId}:checkPayoutMethodUpdateStatus',
  ).json(),
  userApiControllerCheckUserDefaultAddress: post('/v1/users/{userId}:ensure-address').json(),
  userApiControllerCreateFollower: post('/v1/users/{userId}/followers', { createFollowerDto: body() }),
  userApiControllerCreateGuestUser: post('/v1/guest-users', { createGuestUserRequest: body() }).json(),
  userApiControllerCreateOneTimeLoginCode: post('/v1/one-time-login-codes').json(),
  userApiControllerCreatePayoutMethod: post('/v1/users/{userId}:createPayoutMethod', {
    createPayoutMethodDto: body(),
  }).json(),
  userApiControllerCreateRole: post('/v1/users/{userId}/roles/{role}'),
  userApiControllerCreateStripePayoutMethod: post('/v1/users/{userId}:createStripePayoutMethod', {
    createStripePayoutMethodRequest: body(),
  }).json(),
  userApiControllerCreateUserV2: post('/v2/users/{userId}', { createUserParamsV2: body() }),
  userApiControllerDeleteRole: del('/v1/users/{userId}/roles/{role}'),
  userApiControllerExchangeOneTimeLoginCode: post('/v1/one-time-login-codes:exchange', {
    oneTimeLoginCodeDto: body(),
  }).json(),
  userApiControllerExecuteClaimAction: post('/v1/users/{userId}:set-invited-by', {
    executeClaimActionRequest: body(),
  }),
  userApiControllerGetAccessSources: get('/v1/users/{userId}:getAccessSources').json(),
  userApiControllerGetAuthInfo: get('/v1/users/{userId}:getUserInfo').json(),
  userApiControllerGetBalance: get('/v1/users/{userId}:getSellerBalance').json(),
  userApiControllerGetFeatures: get('/v1/users/{userId}:getFeatures').json(),
  userApiControllerGetLatestAppSellerApplication: get(
    '/v1/users/{userId}:getLatestAppSellerApplication',
  ).json(),
  userApiControllerGetPhone: get('/v1/user-phones/{phone}').json(),
  userApiControllerGetPublicFeatures: get('/v1/users/{userId}/public-features').json(),
  userApiControllerGetSellerMetrics: get('/v1/stores/{sellerId}/metrics').json(),
  userApiControllerGetStripePayoutMethod: get('/v1/users/{userId}:stripePayoutMethod').json(),
  userApiControllerGetUserMetrics: get('/v1/users/{userId}/metrics').json(),
  userApiControllerGetUserToken: post('/v1/users/{userId}:generateToken', {
    getUserTokenRequest: body(),
  }).text(),
  userApiControllerJoinCommunityList: post('/v1/community-waitlist-users'),
  userApiControllerLink: post('/v1/users/{userId}:link', { linkUserDto: body() }).json(),
  userApiControllerLogin: post('/v1/users/{userId}:login', { loginRequest: body() }),
  userApiControllerLogout: post('/v1/users/{userId}:logout', { logoutRequest: body() }),
  userApiControllerMergeAccount: post('/v1/users/{userId}:merge', { mergeAccountDto: body() }),
  userApiControllerModifyReceivedGiftListing: post(
    '/v1/users/{receiverId}/sentReferralGifts/{sentReferralGiftId}:modifyListing',
    { modifyReceivedGiftListingRequest: body() },
  ),
  userApiControllerPatchReadonlyProfile: patch('/v1/readonly-profile/{userId}', {
    patchReadonlyProfileRequest: body(),
  }),
  userApiControllerRejectChangePayoutMethod: post('/v1/users/{userId}:rejectChangePayoutMethod', {
    auditChangePayoutMethodDto: body(),
  }),
  userApiControllerRemoveFollower: del('/v1/users/{userId}/followers/{followerId}'),
  userApiControllerRemoveUserFromBlockList: del('/v1/users/{userId}/blocked-users/{blockedUserId}'),
  userApiControllerRestoreUserComment: post('/v1/users/{userId}:allow-comment'),
  userApiControllerReverseMergeAccount: post('/v1/users/{userId}:reverseMerge', {
    mergeAccountDto: body(),
  }).json(),
  userApiControllerSetPayoutMethod: post('/v1/users/{userId}:set-payout-method', {
    setPayoutMethodDto: body(),
  }),
  userApiControllerSetProfileUrlCode: post('/v1/users/{userId}:set-url-code', { setUrlCodeDto: body() }),
  userApiControllerSetUserReferrer: patch('/v1/users/{userId}:setReferrer', { setReferrerRequest: body() }),
  userApiControllerUnblockAccessSource: del('/v1/block-access-sources/{sourceId}').json(),
  userApiControllerUnlinkSignInProviders: post('/v1/users/{userId}:unlink', {
    unlinkSignInProvidersRequest: body(),
  }),
  userApiControllerUpdateBuyerAddress: post('/v1/users/{userId}:update-buyer-address', {
    updateBuyerAddressRequest: body(),
  }).json(),
  userApiControllerUpdateCategory: post('/v1/users/{userId}:updateCategory', {
    updateCategoryRequest: body(),
  }),
  userApiControllerUpdateSellerAddress: post('/v1/users/{userId}:update-seller-address', {
    addressRequest: body(),
  }),
  userApiControllerUpdateUser: patch('/v1/users/{userId}', { updateUserParams: body() }),
  userApiControllerUpdateUserComment: put('/v1/users/{userId}:updateBlockComment', {
    updateBlockUserCommentRequest: body(),
  }),
  userApiControllerUpdateUserPhoneNumber: post('/v1/users/{userId}:updatePhoneNumber', {
    updateUserPhoneNumber: body(),
  }),
  userApiControllerUpdateUserV2: patch('/v2/users/{userId}', { updateUserParamsV2: body() }),
  userApiControllerUpdateWithdrawableBalanceByAdmin: post('/v1/users/{userId}:update-withdrawable-balance', {
    updateWithdrawableBalanceByAdminRequest: body(),
  }),
  userApiControllerValidateUsername: post('/v2/users/{userId}:validateUsername', {
    validateUsername: body(),
  }).json(),
  userApiControllerWatchSeller: post('/v1/users/{userId}:watch', { watchSellerRequest: body() }),
  userApiControllerWatchSellerV2: post('/v2/users/{sellerId}:watch'),
  userDashboardAccessApiControllerGetAccess: get('/v1/users/{userId}/dashboard-access').json(),
  userDashboardAccessApiControllerUpdateAccess: put('/v1/users/{userId}/dashboard-access', {
    updateRequest: body(),
  }),
}) {}
