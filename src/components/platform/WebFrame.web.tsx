import { useEffect } from 'react';
import type { WebFrameProps } from './WebFrame';

const style = { flex: 1, border: 0, background: '#fff' } as const;

/** Browsers report no progress for a frame, and don't reveal which links are opened in it. */
export const WebFrame = ({ uri, title, onProgress, onLoadEnd, onError }: WebFrameProps) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new URL is a new load
  useEffect(() => onProgress(0.8), [uri]);
  return <iframe src={uri} title={title} style={style} onLoad={onLoadEnd} onError={onError} />;
};
