import { join } from 'node:path';
import { decodeText } from '@backend/rest/parameters';
import { findInside, type StoredFile } from './fileResponse';
import type { Uploads } from './uploads';

const SEED_MEDIA = join(__dirname, '..', 'seed', 'media');

/** Finds the files of this server: uploads under "/files/", the seed's pictures and videos under "/media/". */
export const createOwnFiles = (uploads: Uploads, origins: string[]) => {
  const find = async (path: string): Promise<StoredFile | undefined> => {
    const [, folder, name = ''] = /^\/(files|media)\/(.+)$/.exec(path) ?? [];
    if (!folder) return undefined;
    return folder === 'files' ? uploads.find(decodeText(name)) : findInside(SEED_MEDIA, decodeText(name));
  };
  return {
    find,
    /** Finds a file by its full URL, which must be on this server. */
    findByAddress: async (address: string) => {
      const { origin, pathname } = URL.canParse(address) ? new URL(address) : { origin: '', pathname: '' };
      return origins.includes(origin) ? find(pathname) : undefined;
    },
  };
};
