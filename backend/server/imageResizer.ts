import { readFile, stat } from 'node:fs/promises';
import { refuse } from '@backend/rest/refusal';
import sharp from 'sharp';
import type { StoredFile } from './fileResponse';

const LARGEST = 4096;
const MAX_CACHED_PICTURES = 1000;

const readSize = (query: URLSearchParams, name: string) => {
  const pixels = Math.round(Number(query.get(name)));
  return pixels >= 1 && pixels <= LARGEST
    ? pixels
    : refuse('INVALID_ARGUMENT', `${name} must be 1 to ${LARGEST} pixels.`);
};

/** Scales the picture down until it just covers a frame of this size. Nothing is cut off. */
const resize = async (file: string, width: number, height: number) => {
  const picture = sharp(await readFile(file)).autoOrient();
  return picture.resize(width, height, { fit: 'outside', withoutEnlargement: true }).webp().toBuffer();
};

/**
 * Sends pictures at the size in which they are shown. `findOwn` finds this server's files: other URLs are refused, not
 * fetched.
 */
export const createImageResizer = (findOwn: (address: string) => Promise<StoredFile | undefined>) => {
  const made = new Map<string, Promise<Buffer>>();
  return async (request: Request): Promise<Response> => {
    const query = new URL(request.url).searchParams;
    const own = await findOwn(query.get('url') ?? '');
    if (!own) return refuse('NOT_FOUND', 'Only pictures of this server are resized.');
    const width = readSize(query, 'width');
    const height = readSize(query, 'height');

    const key = [own.file, (await stat(own.file)).mtimeMs, width, height].join();
    const picture = made.get(key) ?? resize(own.file, width, height);
    made.set(key, picture);
    const [oldest = ''] = made.keys();
    if (made.size > MAX_CACHED_PICTURES) made.delete(oldest);

    const bytes = await picture.catch(() => refuse('INVALID_ARGUMENT', 'This file is not a picture.'));
    return new Response(new Uint8Array(bytes), {
      headers: { 'content-type': 'image/webp', 'cache-control': 'max-age=3600' },
    });
  };
};
