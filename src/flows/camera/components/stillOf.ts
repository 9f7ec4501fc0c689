/** Browsers only: the current image of the video inside `frame`, as a JPEG with a blob URL. */
export const stillOf = async (frame: HTMLElement, quality: number) => {
  const video = frame.querySelector('video');
  if (!video?.videoWidth) return undefined;
  const size = { width: video.videoWidth, height: video.videoHeight };
  const canvas = Object.assign(document.createElement('canvas'), size);
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const file = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  return file ? { uri: URL.createObjectURL(file), ...size } : undefined;
};
