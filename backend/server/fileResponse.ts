import { createReadStream } from 'node:fs';
import { realpath, stat } from 'node:fs/promises';
import { extname, join, sep } from 'node:path';
import { Readable } from 'node:stream';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webm': 'video/webm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

export interface StoredFile {
  file: string;
  type: string;
}

/** Finds a file in the folder or below. Returns undefined if the name, or a symbolic link, leads out of the folder. */
export const findInside = async (folder: string, name: string): Promise<StoredFile | undefined> => {
  const root = await realpath(folder).catch(() => undefined);
  const file = root && (await realpath(join(root, name)).catch(() => undefined));
  if (!file?.startsWith(root + sep) || !(await stat(file)).isFile()) return undefined;
  return { file, type: types[extname(file)] ?? 'application/octet-stream' };
};

const readRange = (header: string | null, size: number) => {
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (first) return { start: Number(first), end: Math.min(Number(last || size), size - 1) };
  return last ? { start: Math.max(size - Number(last), 0), end: size - 1 } : undefined;
};

/** Sends the whole file, or only the requested range, as when a video player jumps ahead. */
export const fileResponse = async ({ file, type }: StoredFile, request: Request) => {
  const { size } = await stat(file);
  const range = readRange(request.headers.get('range'), size);
  const headers = new Headers({ 'content-type': type, 'accept-ranges': 'bytes' });
  if (range && range.start > range.end) {
    headers.set('content-range', `bytes */${size}`);
    return new Response(null, { status: 416, headers });
  }
  const { start, end } = range ?? { start: 0, end: size - 1 };
  headers.set('content-length', `${end - start + 1}`);
  if (range) headers.set('content-range', `bytes ${start}-${end}/${size}`);
  const body = size ? Readable.toWeb(createReadStream(file, { start, end })) : null;
  return new Response(body as BodyInit | null, { status: range ? 206 : 200, headers });
};
