import { fetchInTime, inTime } from '@/api/runtime';
import { makeDebug } from '@/services/debug';
import { config } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { refreshAuthToken } from '@/services/session/authToken$';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import { requireUserId } from '@/services/session/requireUserId';
import type { ClipMediaItem, ClipPage } from './ClipMediaItem';
import { currentShopifyProducts, getZqClipProducts } from './outsideShops';

const debug = makeDebug('clips-api');

/** One call to the clips media service. What changes something carries the signed-in user's ID token. */
const callClipsService = async (path: string, body: object, idToken?: string) => {
  const response = await fetchInTime(`${config.awsApiBaseUrl}${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(idToken && { Authorization: idToken }) },
    body: JSON.stringify(body),
  });
  if (response.ok) return response;
  const refusal = await inTime(() => response.json()).catch(onErrorIgnore);
  throw new Error(refusal?.error?.message ?? `The clips service answered ${response.status}`);
};

/** A call that changes something. Each gets a fresh token: the one from before a long upload may have expired. */
export const changeMedia = async (path: string, body: object) =>
  callClipsService(path, body, (await refreshAuthToken())?.token);

/** Rewrites what the service keeps with a file of the signed-in user. */
export const updateMedia = async (metaIdentifier: string, metaData: object) =>
  changeMedia('/updateMedia', { id: requireUserId(), metaIdentifier, metaData });

/** Takes back a clip of the signed-in user. */
export const deleteMedia = async (metaIdentifier: string) =>
  changeMedia('/deleteMedia', { id: requireUserId(), metaIdentifier });

/** The service answers nothing at all where it has nothing. */
const readAnswer = <Answer>(response: Response) =>
  inTime(async (): Promise<Answer | null> => {
    const text = await response.text();
    return text ? JSON.parse(text) : null;
  });

/** Files come as paths: players want addresses. */
export const processResponseData = (item: ClipMediaItem): ClipMediaItem => {
  const { cdnUrl = '', metaData } = item;
  const addressOf = (path?: string) => (path ? cdnUrl + path : undefined);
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

const completePage = (answer: Partial<ClipPage> | ClipMediaItem[] | null): ClipPage => {
  const page: Partial<ClipPage> = Array.isArray(answer) ? { items: answer } : (answer ?? {});
  const items = Array.isArray(page.items) ? page.items.filter((item) => item?.metaData) : [];
  return { ...page, items: items.map(processResponseData) };
};

const listClips = async (path: string, request: object, idToken?: string) =>
  completePage(
    await readAnswer(await callClipsService(path, { fileCategory: 'clips', ...request }, idToken)),
  );

/** A seller's clips. A service may keep private and unfinished ones from all who don't prove to be that seller. */
export const getClipsBySellerId = async (id: string, lastEvaluatedKey?: string, pageSize?: number) => {
  const user = getCurrentUser();
  const idToken = user?.uid === id ? await user.getIdToken() : undefined;
  return listClips('/listMediabyID', { id, pageSize, lastEvaluatedKey }, idToken);
};

export const getTopClips = (lastEvaluatedKey?: string, pageSize?: number) =>
  listClips('/listMediabyType', { lastEvaluatedKey, pageSize });

const readClip = async (id: string, metaIdentifier: string) =>
  readAnswer<ClipMediaItem>(await callClipsService('/mediabyID', { id, metaIdentifier }));

const withProducts = (item: ClipMediaItem, products: ClipMediaItem['metaData']['products']) =>
  processResponseData({ ...item, metaData: { ...item.metaData, products } });

/** Any clip; nothing where there is none. */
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
  const { shopifyDomain = '', products } = clip.metaData;
  return withProducts(clip, await currentShopifyProducts(shopifyDomain, products));
};

export const getZQClipInfo = async (sellerId: string, clipId: string) => {
  const clip = await requireClip(sellerId, clipId, 'Clip does not exist');
  return withProducts(clip, await getZqClipProducts(sellerId, clip.metaData.products));
};

/** Never rejects: `ok` tells whether the clip is gone. */
export const clipsApiDeleteVideoClips = async (idToken: string, sellerId: string, clipId: string) => {
  try {
    const { ok } = await callClipsService('/deleteMedia', { id: sellerId, metaIdentifier: clipId }, idToken);
    return { ok };
  } catch (failure) {
    debug.warn('the clip %s was not deleted: ', clipId, failure);
    return { ok: false };
  }
};
