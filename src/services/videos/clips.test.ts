import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { provideCloud } from '@/services/cloud';
import type { ClipMetaData } from './ClipMediaItem';
import { clipSearchResultItemToKesClipVideoInfo } from './clipSearchResultItemToKesClipVideoInfo';
import {
  clipsApiDeleteVideoClips,
  getClipsBySellerId,
  getShopifyClipInfo,
  getVideoClipInfo,
  getZQClipInfo,
} from './clipsApi';

// This module imports React Native, which this test environment can't load.
jest.mock('@/services/async/backInTouch$', () => ({}));

provideCloud(openClient(createHub()));

const item = (metaData: ClipMetaData) => ({ metaIdentifier: 'c1', cdnUrl: 'https://cdn.test', metaData });
const asked: { address: string; body: string }[] = [];
const answerWith = (...answers: unknown[]) => {
  asked.length = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, request) => {
    asked.push({ address: String(address), body: String(request?.body) });
    const answer = answers.shift();
    return answer instanceof Response ? answer : new Response(answer ? JSON.stringify(answer) : '');
  });
};
afterEach(() => jest.restoreAllMocks());

test('a list of clips may be a plain array, and its file paths become URLs', async () => {
  const elsewhere = { ...item({ videoURL: 'https://films.test/b.mp4' }), cdnUrl: null };
  answerWith([item({ videoURL: '/a.webm', thumbnailURL: '/a.PNG?size=2' }), elsewhere]);
  const { items, lastEvaluatedKey } = await getClipsBySellerId('ines');
  expect(lastEvaluatedKey).toBeUndefined();
  expect(items.map(clipSearchResultItemToKesClipVideoInfo)).toMatchObject([
    {
      id: 'c1',
      videoURL: 'https://cdn.test/a.webm',
      thumbnailURL: 'https://cdn.test/a.PNG?size=2',
      videoCoverUrl: undefined,
      status: 'uploaded',
      visibility: 'public',
      listings: [],
    },
    { videoURL: 'https://films.test/b.mp4' },
  ]);
});

test('a lost connection rejects with a message for the user', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  await expect(getVideoClipInfo('ines', 'c1')).rejects.toThrow('The server cannot be reached');
});

test('a clip of an external shop lists the shop’s current products, with prices in USD only', async () => {
  const sold = (amount: string, currencyCode: string) => ({
    variants: { edges: [{ node: { price: { amount, currencyCode } } }] },
  });
  const products = [
    { id: '1', shopifyProductId: 'a"b' },
    { id: '2', shopifyProductId: 'c' },
  ];
  answerWith(
    item({ shopifyDomain: 'pots.example', products }),
    { storefrontAccessToken: 'token' },
    {
      data: {
        products: {
          edges: [
            { node: { id: 'c', handle: 'pot', title: 'Pot', ...sold('28.5', 'USD') } },
            { node: { id: 'd', handle: 'jug', title: 'Jug', ...sold('30.0', 'SEK') } },
            { node: { id: 'e', handle: 'cup', title: 'Cup', variants: { edges: [] } } },
          ],
        },
      },
    },
  );
  const clip = await getVideoClipInfo('ines', 'c1');
  expect(clip && clipSearchResultItemToKesClipVideoInfo(clip).listings).toMatchObject([
    { name: 'Pot', price: 28.5, shopifyProductInfo: { productUrl: 'https://pots.example/products/pot' } },
    { name: 'Jug', price: undefined },
    { name: 'Cup', price: undefined },
  ]);
  expect(JSON.parse(asked[2]?.body ?? '').query).toContain(String.raw`query: "id:a\"b OR id:c"`);
});

test('a clip of a shop with an invalid name, or without one, is refused before any request to that shop', async () => {
  answerWith(item({ products: [{ id: '1', productId: 7 }] }));
  await expect(getZQClipInfo('x_evil.example/', 'c1')).rejects.toThrow('This shop can not be reached');
  expect(asked).toHaveLength(1);
  answerWith(item({ shopifyDomain: null }));
  await expect(getShopifyClipInfo('ines', 'c1')).rejects.toThrow('This shop can not be reached');
  expect(asked).toHaveLength(1);
});

test('a failed deletion of a clip is not reported as a success', async () => {
  answerWith(new Response('', { status: 503 }));
  expect(await clipsApiDeleteVideoClips('token', 'ines', 'c1')).toEqual({ ok: false });
  answerWith(new Response('<h1>Back in a minute</h1>', { headers: { 'Content-Type': 'text/html' } }));
  expect(await clipsApiDeleteVideoClips('token', 'ines', 'c1')).toEqual({ ok: false });
  answerWith({});
  expect(await clipsApiDeleteVideoClips('token', 'ines', 'c1')).toEqual({ ok: true });
});
