import { File } from 'expo-file-system';
import type { ImagePickerAsset } from 'expo-image-picker';
import { findFilmNotes, freeSpace } from './filmNotes';
import { withoutPlace } from './withoutPlace';

const cleanFilm = async (file: File) => {
  const film = file.open();
  const read = (at: number) => {
    film.offset = at;
    return film.readBytes(16);
  };
  try {
    for (const { at, size } of await findFilmNotes(read, film.size ?? 0)) {
      film.offset = at;
      film.writeBytes(freeSpace(size));
    }
  } finally {
    film.close();
  }
};

/** Removes the location from a photo or video. Overwrites the file, which is the app's own copy from the picker. */
export const forgetPlace = async ({ uri, type }: ImagePickerAsset) => {
  const file = new File(uri);
  if (type === 'video') await cleanFilm(file);
  if (type === 'image') {
    const photo = await file.bytes();
    const clean = withoutPlace(photo);
    if (clean.length < photo.length) file.write(clean);
  }
  return uri;
};
