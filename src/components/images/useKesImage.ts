import type { ImageLoadEventData } from 'expo-image';
import { useCallback, useMemo, useState } from 'react';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { blurHashOf } from './blurHashOf';
import { imageResize } from './imageResize';
import type { ImageSize } from './imageSizes';

const loadOriginals = safeMarkDevFlag(false);

/** Pictures that have loaded once come from the cache: a placeholder would only flash. */
const loadedUrls = new Set<string>();

export type BlurhashVisibility = 'auto' | 'always';

export const useKesImage = (
  uri: string | null | undefined,
  resizeTo?: ImageSize,
  onLoad?: (event: ImageLoadEventData) => void,
  { blurhashVisibility = 'auto' }: { blurhashVisibility?: BlurhashVisibility } = {},
) => {
  const { width, height } = resizeTo ?? {};
  const imageUrl = useMemo(
    () =>
      width === undefined || height === undefined || loadOriginals
        ? (uri ?? undefined)
        : imageResize(uri, { width, height }),
    [uri, width, height],
  );
  const hash = useMemo(() => blurHashOf(uri), [uri]);
  const isFirstLoad = useMemo(() => Boolean(hash && imageUrl && !loadedUrls.has(imageUrl)), [hash, imageUrl]);

  const [loadedUrl, setLoadedUrl] = useState<string>();
  const onLoaded = useCallback(
    (event: ImageLoadEventData) => {
      setLoadedUrl(imageUrl ?? '');
      if (imageUrl) loadedUrls.add(imageUrl);
      onLoad?.(event);
    },
    [imageUrl, onLoad],
  );
  return {
    hash,
    imageUrl,
    onLoaded,
    loaded: loadedUrl !== undefined,
    showBlur: isFirstLoad && (blurhashVisibility === 'always' || loadedUrl !== imageUrl),
    /**
     * Whether the picture has a placeholder and still had to load when first rendered. Stays true after it has loaded:
     * otherwise, the fade-in would be cut short.
     */
    isFirstLoad,
  };
};
