import type { PatchShopifyStoreRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import { body, del, get, number, type OpenRecord, patch, post, put, required, text } from '@/api/operation';
import { resource } from '@/api/resource';

export class ShopifyApi extends resource({
  shopifyApiControllerBulkUploadHistory: post(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/bulk-upload-histories',
    { createBulkUploadHistoryRecordeRequest: body() },
  ),
  shopifyApiControllerConfigureFulfillmentsWebhooks: post(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/webhooks/fulfillments',
  ),
  shopifyApiControllerConfigureProductsUpdateWebhook: post(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/webhooks/products-update',
  ),
  shopifyApiControllerConfigureWebhooks: post('/v1/stores/{sellerId}/shopify/{shopifyStoreId}/webhooks'),
  shopifyApiControllerEditLocationId: put('/v1/stores/{sellerId}/shopify/{shopifyStoreId}', {
    setupLocationIdRequestDto: body(),
  }),
  shopifyApiControllerEditProduct: put(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/inventories/{inventoryLevelId}',
    { setupProductRequestDto: body() },
  ),
  shopifyApiControllerGenerateCustomToken: post('/v1/shopify:generate-custom-token', {
    generateCustomTokenRequest: body(),
  })
    .json()
    .withoutToken(),
  shopifyApiControllerGenerateOneTimeUUID: post('/v1/stores/{sellerId}/shopify:generate-uuid', {
    oneTimeUUIDRequestDto: body<{ shopName: string }>(),
  }).json<{ authUrl: string }>(),
  shopifyApiControllerIsWebhooksConfigured: get(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/webhooks:config-status',
  ).json(),
  shopifyApiControllerPatchShopifyStore: patch('/v1/stores/{sellerId}/shopify/{shopifyStoreId}', {
    patchShopifyStoreRequest: body<Patch<PatchShopifyStoreRequestUpdateMaskEnum>>(),
  }),
  shopifyApiControllerQueryLocations: get('/v1/stores/{sellerId}/shopify/{shopifyStoreId}/locations').json(),
  shopifyApiControllerQueryProduct: get(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/products/{productId}',
  ).json(),
  shopifyApiControllerQueryProducts: get('/v1/stores/{sellerId}/shopify/{shopifyStoreId}/products', {
    first: number,
    after: text,
    query: text,
  }).json(),
  shopifyApiControllerQueryProductsByHandle: get('/v2/stores/{sellerId}/shopify/{shopifyStoreId}/products', {
    handle: required(text),
  }).json(),
  shopifyApiControllerQueryStores: get('/v1/stores/{sellerId}/shopify/stores').json<{
    stores?: OpenRecord[];
  }>(),
  shopifyApiControllerRemoveAccessToken: post(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}:remove-access-token',
  ),
  shopifyApiControllerRemoveFulfillmentsWebhooks: del(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/webhooks/fulfillments',
  ),
  shopifyApiControllerRemoveProductsUpdateWebhook: del(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/webhooks/products-update',
  ),
  shopifyApiControllerRemoveWebhooksConfigures: del(
    '/v1/stores/{sellerId}/shopify/{shopifyStoreId}/webhooks',
  ),
  shopifyApiControllerSetupAccessToken: get('/v1/shopify:setup-access-token').withoutToken(),
  shopifyApiControllerSyncOrder: post('/v1/stores/{sellerId}/orders/{masterOrderId}:sync-to-shopify'),
  shopifyApiControllerSyncOrders: post('/v1/stores/{sellerId}/orders:sync-to-shopify', {
    createOrderRequest: body(),
  }),
  shopifyApiControllerValidateStore: post('/v1/stores/{sellerId}/shopify/{shopifyStoreId}:validate').json(),
}) {}
