import { fetchWithTimeout, withTimeout } from '@/api/runtime';
import { makeDebug } from '@/services/debug';
import { config } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { refreshAuthToken } from '@/services/session/authToken$';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import { requireUserId } from '@/services/session/requireUserId';
import type { ClipMediaItem, ClipPage } from './ClipMediaItem';
import { currentShopifyProducts, getZqClipProducts } from './outsideShops';

const debug = makeDebug('clips-api');

/** Sends a request to the clips service. Requests that change something need the signed-in user's ID token. */
const callClipsService = async (path: string, body: object, idToken?: string) => {
  const response = await fetchWithTimeout(`${config.awsApiBaseUrl}${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(idToken && { Authorization: idToken }) },
    body: JSON.stringify(body),
  });
  if (response.ok) return response;
  const refusal = await withTimeout(() => response.json()).catch(onErrorIgnore);
  throw new Error(refusal?.error?.message ?? `The clips service answered ${response.status}`);
};

/** Sends a request that changes something, with a fresh token: the one from before a long upload may have expired. */
export const changeMedia = async (path: string, body: object) =>
  callClipsService(path, body, (await refreshAuthToken())?.token);

/** Replaces the metadata of one of the signed-in user's files. */
export const updateMedia = async (metaIdentifier: string, metaData: object) =>
  changeMedia('/updateMedia', { id: requireUserId(), metaIdentifier, metaData });

export const deleteMedia = async (metaIdentifier: string) =>
  changeMedia('/deleteMedia', { id: requireUserId(), metaIdentifier });

/** Null if the response is empty: the service has found nothing. */
const readResult = <Result>(response: Response) =>
  withTimeout(async (): Promise<Result | null> => {
    const text = await response.text();
    return text ? JSON.parse(text) : null;
  });

/** Turns the paths of an item's files into URLs, which players need. */
export const processResponseData = (item: ClipMediaItem): ClipMediaItem => {
  const { cdnUrl, metaData } = item;
  const addressOf = (path?: string) => (path ? (cdnUrl ?? '') + path : undefined);
  return {
    ...item,
    metaData: {
      ...metaData,
      videoURL: addressOf(metaData.videoURL),
      thumbnailURL: addressOf(metaData.thumbnailURL),
      processedURL: addressOf(metaData.processedURL),
      gifURL: undefined,
    },
  };
};

const completePage = (result: Partial<ClipPage> | ClipMediaItem[] | null): ClipPage => {
  const page: Partial<ClipPage> = Array.isArray(result) ? { items: result } : (result ?? {});
  const items = Array.isArray(page.items) ? page.items.filter((item) => item?.metaData) : [];
  return { ...page, items: items.map(processResponseData) };
};

const listClips = async (path: string, request: object, idToken?: string) =>
  completePage(
    await readResult(await callClipsService(path, { fileCategory: 'clips', ...request }, idToken)),
  );

/**
 * A seller's clips. For the user's own clips the ID token is sent, because the service may return private and
 * unfinished clips only to their owner.
 */
export const getClipsBySellerId = async (id: string, lastEvaluatedKey?: string, pageSize?: number) => {
  const user = getCurrentUser();
  const idToken = user?.uid === id ? await user.getIdToken() : undefined;
  return listClips('/listMediabyID', { id, pageSize, lastEvaluatedKey }, idToken);
};

export const getTopClips = (lastEvaluatedKey?: string, pageSize?: number) =>
  listClips('/listMediabyType', { lastEvaluatedKey, pageSize });

const readClip = async (id: string, metaIdentifier: string) =>
  readResult<ClipMediaItem>(await callClipsService('/mediabyID', { id, metaIdentifier }));

const withProducts = (item: ClipMediaItem, products: ClipMediaItem['metaData']['products']) =>
  processResponseData({ ...item, metaData: { ...item.metaData, products } });

/** Resolves to any seller's clip, or to undefined if it doesn't exist. */
export const getVideoClipInfo = async (sellerId: string, clipId: string) => {
  const clip = sellerId ? await readClip(sellerId, clipId) : null;
  if (!clip) return undefined;
  const { shopifyDomain, products } = clip.metaData;
  return withProducts(clip, shopifyDomain ? await currentShopifyProducts(shopifyDomain, products) : products);
};

const requireClip = async (sellerId: string, clipId: string, missing: string) => {
  if (!sellerId) throw new Error('argument uid (seller id) is required');
  const clip = await readClip(sellerId, clipId);
  if (!clip) throw new Error(missing);
  return clip;
};

export const getShopifyClipInfo = async (sellerId: string, clipId: string) => {
  const clip = await requireClip(sellerId, clipId, 'The shopify clip does not exist');
  const { shopifyDomain, products } = clip.metaData;
  return withProducts(clip, await currentShopifyProducts(shopifyDomain ?? '', products));
};

export const getZQClipInfo = async (sellerId: string, clipId: string) => {
  const clip = await requireClip(sellerId, clipId, 'Clip does not exist');
  return withProducts(clip, await getZqClipProducts(sellerId, clip.metaData.products));
};

/** Never rejects: `ok` tells whether the service has confirmed the deletion. */
export const clipsApiDeleteVideoClips = async (idToken: string, sellerId: string, clipId: string) => {
  try {
    const { ok } = await callClipsService('/deleteMedia', { id: sellerId, metaIdentifier: clipId }, idToken);
    return { ok };
  } catch (failure) {
    debug.warn('the clip %s was not deleted: ', clipId, failure);
    return { ok: false };
  }
};
