import { extname } from 'node:path';
import { refuse } from '@backend/rest/refusal';
import { fileResponse, findInside } from './fileResponse';

const COMPRESSED = /^(text|application)\//;
const accepts = (request: Request, kind: 'accept' | 'accept-encoding', word: string) =>
  request.headers.get(kind)?.includes(word);

/** Returns a path with a broken escape unchanged: it names no file, and the app itself handles such a URL. */
const fileNameOf = (path: string) => {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
};

/** Serves the exported web app: its files, and for every other page `index.html`, as the app has its own router. */
export const createWebBuild = (folder: string) => async (request: Request, path: string) => {
  const isPage = !extname(path) || accepts(request, 'accept', 'text/html');
  const found =
    (await findInside(folder, fileNameOf(path))) ?? (isPage && (await findInside(folder, 'index.html')));
  if (!found) return refuse('NOT_FOUND', `There is no file ${path}`);
  const response = await fileResponse(found, request);
  const { body, headers, status } = response;
  if (!body || status !== 200 || !COMPRESSED.test(found.type) || !accepts(request, 'accept-encoding', 'gzip'))
    return response;
  headers.delete('content-length');
  headers.set('content-encoding', 'gzip');
  return new Response(body.pipeThrough(new CompressionStream('gzip')), { headers });
};
