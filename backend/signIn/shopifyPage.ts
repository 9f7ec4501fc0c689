import type { Documents } from '@backend/market';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { cancelButton, drawChoice, drawPage, escapeHtml, readChoice } from './page';

/** Stands in for the page on which a shop's owner allows the link. Each URL can be answered only once. */
export const createShopifyPage = (documents: Documents) => async (request: Request) => {
  const uuid = new URL(request.url).searchParams.get('uuid') ?? '';
  const path = `shopifyLinkRequests/${uuid}`;
  const linkRequest = isId(uuid) ? documents.get(path) : undefined;
  if (!linkRequest)
    return drawPage('This link is no longer valid', '<p>Press “Connect” in the app again.</p>');
  const { sellerId, shopName } = linkRequest;
  const shop = escapeHtml(String(shopName));
  const store = escapeHtml(String(documents.get(`stores/${sellerId}`)?.name));
  if (request.method !== 'POST')
    return drawPage(
      'Link your Shopify shop',
      `<p>${store} asks to be linked to ${shop}. This page lives on this machine; Shopify itself is not asked.</p>
${drawChoice('allow', 'Allow', 'Link the shop to the store')}
${cancelButton}`,
    );

  documents.delete(path);
  if ((await readChoice(request)) !== 'allow')
    return drawPage('Nothing was linked', '<p>You can close this page.</p>');
  documents.set(`stores/${sellerId}/shopifyStores/${shopName}`, { createdAt: Timestamp.now() });
  return drawPage('Your shop is linked', `<p>${shop} belongs to ${store} now. You can close this page.</p>`);
};
