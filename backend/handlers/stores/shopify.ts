import { randomUUID } from 'node:crypto';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { kShopifyDomainSuffix } from '@/domain/constants';
import { requireOwnStore } from './requireOwnStore';

const isShopName = (name: string) =>
  name.endsWith(kShopifyDomainSuffix) && /^[a-z\d-]+$/i.test(name.slice(0, -kShopifyDomainSuffix.length));

/** Links a seller's Shopify shop, without contacting Shopify or importing products. */
export const shopifyHandlers: Handlers = {
  shopifyApiControllerQueryStores: ({ params: { sellerId }, me, market: { documents } }) => {
    requireOwnStore(documents, me, sellerId);
    return {
      stores: documents.list(`stores/${sellerId}/shopifyStores`).map(({ id }) => ({ id, shopName: id })),
    };
  },

  shopifyApiControllerGenerateOneTimeUUID: ({ params, me, ownUrl, market: { documents } }) => {
    const { sellerId, oneTimeUUIDRequestDto } = params;
    const { shopName } = oneTimeUUIDRequestDto;
    requireOwnStore(documents, me, sellerId);
    if (!isShopName(shopName))
      refuse(
        'INVALID_ARGUMENT',
        'A store name has only letters, digits and hyphens.',
        badRequest('shopName'),
      );
    const uuid = randomUUID();
    documents.set(`shopifyLinkRequests/${uuid}`, { sellerId, shopName: shopName.toLowerCase() });
    return { authUrl: `${ownUrl}/sign-in/shopify?${new URLSearchParams({ uuid })}` };
  },
};
