import { useEffect, useState } from 'react';
import { videoThumbnail, videoThumbnailExists } from '@/components/platform/videoThumbnail';
import { isDebugEnabled, makeDebug } from '@/services/debug';

const debug = makeDebug('video-cover', isDebugEnabled('videoCover'));

/** The thumbnails generated since the app's start, by video URI. Null if one failed, which isn't tried again. */
const thumbnails = new Map<string, Promise<string | null>>();

const generate = (uri: string) => {
  debug('generating thumbnail on the fly... ');
  const thumbnail = videoThumbnail(uri).catch((failure) => {
    debug.error('error generate video thumbnail: ', failure);
    return null;
  });
  thumbnails.set(uri, thumbnail);
  return thumbnail;
};

const isKept = (thumbnail: string) => {
  try {
    const exists = videoThumbnailExists(thumbnail);
    debug(exists ? 'use cached thumbnail' : 'cached thumbnail does not exist');
    return exists;
  } catch (failure) {
    debug.error('error get cached file: ', failure);
    return false;
  }
};

const thumbnailOf = (uri: string) =>
  thumbnails.get(uri)?.then((known) => (known === null || isKept(known) ? known : generate(uri))) ??
  generate(uri);

/** Generates a still image of a video that came without one. */
export const useVideoThumbnail = (uri: string | undefined) => {
  const [made, setMade] = useState<{ uri: string; thumbnail: string | null }>();
  useEffect(() => {
    if (!uri) return;
    let isShown = true;
    thumbnailOf(uri).then((thumbnail) => isShown && setMade({ uri, thumbnail }));
    return () => {
      isShown = false;
    };
  }, [uri]);
  return made?.uri === uri ? made?.thumbnail : undefined;
};
