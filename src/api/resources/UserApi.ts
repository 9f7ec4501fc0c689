import type { CommentReason } from '@/api/enums/moderation';
import type { ApplicationStatus } from '@/api/enums/sellerApplications';
import type {
  PatchReadonlyProfileRequestUpdateMaskEnum,
  UpdateUserParamsUpdateMaskEnum,
} from '@/api/enums/updateMasks';
import type { AddressItem, Patch, StoredAddress } from '@/api/models/records';
import type {
  CreateFollowerDto,
  CreateGuestUserRequest,
  CreateUserParamsV2,
  PublicFeatures,
  SellerBalance,
  SellerMetrics,
  UpdateBuyerAddressRequest,
  UpdateUserParamsV2,
  UserMetrics,
} from '@/api/models/users';
import { body, del, get, patch, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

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
    blockUserCommentRequest: body<{ reason: CommentReason }>(),
  }),
  userApiControllerCheckPayoutMethodUpdateStatus: post(
    '/v1/users/{userId}:checkPayoutMethodUpdateStatus',
  ).json(),
  userApiControllerCheckUserDefaultAddress: post('/v1/users/{userId}:ensure-address').json<{
    haveAddress: boolean;
  }>(),
  userApiControllerCreateFollower: post('/v1/users/{userId}/followers', {
    createFollowerDto: body<CreateFollowerDto>(),
  }),
  userApiControllerCreateGuestUser: post('/v1/guest-users', {
    createGuestUserRequest: body<CreateGuestUserRequest>(),
  }).json<{ token: string }>(),
  userApiControllerCreateOneTimeLoginCode: post('/v1/one-time-login-codes').json<{
    code: string;
    signature: string;
  }>(),
  userApiControllerCreatePayoutMethod: post('/v1/users/{userId}:createPayoutMethod', {
    createPayoutMethodDto: body(),
  }).json(),
  userApiControllerCreateRole: post('/v1/users/{userId}/roles/{role}'),
  userApiControllerCreateStripePayoutMethod: post('/v1/users/{userId}:createStripePayoutMethod', {
    createStripePayoutMethodRequest: body(),
  }).json(),
  userApiControllerCreateUserV2: post('/v2/users/{userId}', {
    createUserParamsV2: body<CreateUserParamsV2>(),
  }),
  userApiControllerDeleteRole: del('/v1/users/{userId}/roles/{role}'),
  userApiControllerExchangeOneTimeLoginCode: post('/v1/one-time-login-codes:exchange', {
    oneTimeLoginCodeDto: body(),
  }).json(),
  userApiControllerExecuteClaimAction: post('/v1/users/{userId}:set-invited-by', {
    executeClaimActionRequest: body<{ url: string; userAgent: string }>(),
  }),
  userApiControllerGetAccessSources: get('/v1/users/{userId}:getAccessSources').json(),
  userApiControllerGetAuthInfo: get('/v1/users/{userId}:getUserInfo').json(),
  userApiControllerGetBalance: get('/v1/users/{userId}:getSellerBalance').json<SellerBalance>(),
  userApiControllerGetFeatures: get('/v1/users/{userId}:getFeatures').json<{ customBadge?: boolean }>(),
  userApiControllerGetLatestAppSellerApplication: get(
    '/v1/users/{userId}:getLatestAppSellerApplication',
  ).json<{ data?: { status: ApplicationStatus; sellerAddress?: AddressItem } | null }>(),
  userApiControllerGetPhone: get('/v1/user-phones/{phone}').json<{ exist: boolean }>(),
  userApiControllerGetPublicFeatures: get('/v1/users/{userId}/public-features').json<PublicFeatures>(),
  userApiControllerGetSellerMetrics: get('/v1/stores/{sellerId}/metrics').json<SellerMetrics>(),
  userApiControllerGetStripePayoutMethod: get('/v1/users/{userId}:stripePayoutMethod').json(),
  userApiControllerGetUserMetrics: get('/v1/users/{userId}/metrics').json<UserMetrics>(),
  userApiControllerGetUserToken: post('/v1/users/{userId}:generateToken', {
    getUserTokenRequest: body(),
  }).text(),
  userApiControllerJoinCommunityList: post('/v1/community-waitlist-users'),
  userApiControllerLink: post('/v1/users/{userId}:link', { linkUserDto: body() }).json(),
  userApiControllerLogin: post('/v1/users/{userId}:login', { loginRequest: body() }),
  userApiControllerLogout: post('/v1/users/{userId}:logout', { logoutRequest: body() }),
  userApiControllerMergeAccount: post('/v1/users/{userId}:merge', {
    mergeAccountDto: body<{ token: string }>(),
  }),
  userApiControllerModifyReceivedGiftListing: post(
    '/v1/users/{receiverId}/sentReferralGifts/{sentReferralGiftId}:modifyListing',
    { modifyReceivedGiftListingRequest: body<{ referralGiftId: string; variantId?: string }>() },
  ),
  userApiControllerPatchReadonlyProfile: patch('/v1/readonly-profile/{userId}', {
    patchReadonlyProfileRequest: body<Patch<PatchReadonlyProfileRequestUpdateMaskEnum>>(),
  }),
  userApiControllerRejectChangePayoutMethod: post('/v1/users/{userId}:rejectChangePayoutMethod', {
    auditChangePayoutMethodDto: body(),
  }),
  userApiControllerRemoveFollower: del('/v1/users/{userId}/followers/{followerId}'),
  userApiControllerRemoveUserFromBlockList: del('/v1/users/{userId}/blocked-users/{blockedUserId}'),
  userApiControllerRestoreUserComment: post('/v1/users/{userId}:allow-comment'),
  userApiControllerReverseMergeAccount: post('/v1/users/{userId}:reverseMerge', {
    mergeAccountDto: body<{ token: string }>(),
  }).json<{ token: string }>(),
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
    updateBuyerAddressRequest: body<UpdateBuyerAddressRequest>(),
  }).json<{ address?: StoredAddress }>(),
  userApiControllerUpdateCategory: post('/v1/users/{userId}:updateCategory', {
    updateCategoryRequest: body<{ categoryIds: string[] }>(),
  }),
  userApiControllerUpdateSellerAddress: post('/v1/users/{userId}:update-seller-address', {
    addressRequest: body(),
  }),
  userApiControllerUpdateUser: patch('/v1/users/{userId}', {
    updateUserParams: body<Patch<UpdateUserParamsUpdateMaskEnum>>(),
  }),
  userApiControllerUpdateUserComment: put('/v1/users/{userId}:updateBlockComment', {
    updateBlockUserCommentRequest: body<{ reason: CommentReason }>(),
  }),
  userApiControllerUpdateUserPhoneNumber: post('/v1/users/{userId}:updatePhoneNumber', {
    updateUserPhoneNumber: body(),
  }),
  userApiControllerUpdateUserV2: patch('/v2/users/{userId}', {
    updateUserParamsV2: body<UpdateUserParamsV2>(),
  }),
  userApiControllerUpdateWithdrawableBalanceByAdmin: post('/v1/users/{userId}:update-withdrawable-balance', {
    updateWithdrawableBalanceByAdminRequest: body(),
  }),
  userApiControllerValidateUsername: post('/v2/users/{userId}:validateUsername', {
    validateUsername: body<{ username: string }>(),
  }).json<{ valid: boolean }>(),
  userApiControllerWatchSeller: post('/v1/users/{userId}:watch', {
    watchSellerRequest: body<{ sellerId: string }>(),
  }),
  userApiControllerWatchSellerV2: post('/v2/users/{sellerId}:watch'),
  userDashboardAccessApiControllerGetAccess: get('/v1/users/{userId}/dashboard-access').json(),
  userDashboardAccessApiControllerUpdateAccess: put('/v1/users/{userId}/dashboard-access', {
    updateRequest: body(),
  }),
}) {}
