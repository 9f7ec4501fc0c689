import { useEffect } from 'react';
import type { WebFrameProps } from './WebFrame';

const style = { flex: 1, border: 0, background: '#fff' } as const;

/** A browser tells no progress, and lets nobody see where a page's own links lead. */
export const WebFrame = ({ uri, title, onProgress, onLoadEnd, onError }: WebFrameProps) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new address is a new load
  useEffect(() => onProgress(0.8), [uri]);
  return <iframe src={uri} title={title} style={style} onLoad={onLoadEnd} onError={onError} />;
};
