import { findFilmNotes, freeSpace } from './filmNotes';
import type * as Native from './forgetPlace';
import { withoutPlace } from './withoutPlace';

const bytesOf = async (file: Blob) => new Uint8Array(await file.arrayBuffer());

const cleanFilm = async (film: Blob) => {
  const parts: BlobPart[] = [];
  let from = 0;
  const read = (at: number) => bytesOf(film.slice(at, at + 16));
  for (const { at, size } of await findFilmNotes(read, film.size)) {
    parts.push(film.slice(from, at), freeSpace(size));
    from = at + size;
  }
  return [...parts, film.slice(from)];
};

/**
 * Resolves to the URL of a copy without the location; the user's file stays as it is. Never loads a whole video into
 * memory.
 */
export const forgetPlace: typeof Native.forgetPlace = async ({ uri, type, file }) => {
  if (!file) return uri;
  const parts = type === 'video' ? await cleanFilm(file) : [withoutPlace(await bytesOf(file))];
  return URL.createObjectURL(new Blob(parts, { type: file.type }));
};
