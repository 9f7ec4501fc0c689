import { createHash, randomUUID } from 'node:crypto';
import { createWriteStream } from 'node:fs';
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import type { Account } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { StoredFile } from './fileResponse';

const OWN_FILE = /^users\/([^/]+)\/[\w-][\w.-]*$/;
// Excludes SVG: opened from the app's own origin, it could run a script there.
const MEDIA_TYPE = /^(image|video|audio)\/(?!svg)[\w.+-]+$/i;

/** Stores users' uploads. On disk a file is named by a hash of its path, so that no path can lead anywhere else. */
export const createUploads = (folder: string) => {
  const placeOf = (path: string) => join(folder, createHash('sha256').update(path).digest('hex'));
  /** Doesn't check whether the user may write to `path`: the caller must do that. */
  const store = async (path: string, upload: IncomingMessage) => {
    const type = upload.headers['content-type'] ?? '';
    if (!MEDIA_TYPE.test(type))
      return refuse('INVALID_ARGUMENT', 'Only pictures, videos and sounds can be uploaded.');
    const file = placeOf(path);
    const unfinished = join(folder, randomUUID());
    try {
      await mkdir(folder, { recursive: true });
      await pipeline(upload, createWriteStream(unfinished));
      await rename(unfinished, file);
      await writeFile(`${file}.type`, type);
    } finally {
      await rm(unfinished, { force: true });
    }
  };
  return {
    store,
    find: async (path: string): Promise<StoredFile | undefined> => {
      const file = placeOf(path);
      const type = await readFile(`${file}.type`, 'utf8').catch(() => undefined);
      return type ? { file, type } : undefined;
    },
    save: async (path: string, upload: IncomingMessage, me: Account | null) => {
      if (!me) return refuse('UNAUTHENTICATED', 'Sign in to upload a file.');
      if (OWN_FILE.exec(path)?.[1] !== me.uid)
        return refuse('PERMISSION_DENIED', 'You may only write to your own folder.');
      await store(path, upload);
    },
  };
};
export type Uploads = ReturnType<typeof createUploads>;
