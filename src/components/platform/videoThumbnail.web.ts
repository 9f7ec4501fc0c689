const openVideo = (uri: string) =>
  new Promise<HTMLVideoElement>((resolve, reject) => {
    const video = document.createElement('video');
    video.onerror = () => reject(new Error(video.error?.message ?? 'The film can not be opened'));
    video.onloadeddata = () => resolve(video);
    video.crossOrigin = 'anonymous';
    video.muted = true;
    video.preload = 'auto';
    video.src = uri;
  });

/** Creates a picture of the beginning of a video. Resolves to an object URL. */
export const videoThumbnail = async (uri: string) => {
  const video = await openVideo(uri);
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  video.src = '';
  const picture = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', 0.8));
  if (!picture) throw new Error('The film has no picture');
  return URL.createObjectURL(picture);
};

/** Always true: the picture's object URL is valid for as long as the page is open. */
export const videoThumbnailExists = (_thumbnail: string) => true;
