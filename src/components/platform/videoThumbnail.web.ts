const openFilm = (uri: string) =>
  new Promise<HTMLVideoElement>((resolve, reject) => {
    const film = document.createElement('video');
    film.onerror = () => reject(new Error(film.error?.message ?? 'The film can not be opened'));
    film.onloadeddata = () => resolve(film);
    film.crossOrigin = 'anonymous';
    film.muted = true;
    film.preload = 'auto';
    film.src = uri;
  });

/** Creates a picture of the beginning of a video. Resolves to an object URL. */
export const videoThumbnail = async (uri: string) => {
  const film = await openFilm(uri);
  const canvas = document.createElement('canvas');
  canvas.width = film.videoWidth;
  canvas.height = film.videoHeight;
  canvas.getContext('2d')?.drawImage(film, 0, 0);
  film.src = '';
  const picture = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', 0.8));
  if (!picture) throw new Error('The film has no picture');
  return URL.createObjectURL(picture);
};

/** Always true: the picture's object URL is valid for as long as the page is open. */
export const videoThumbnailExists = (_thumbnail: string) => true;
