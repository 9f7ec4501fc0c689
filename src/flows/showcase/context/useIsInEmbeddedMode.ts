import { useShowcaseRouteParams } from './useShowcaseRouteParams';

declare global {
  /** Set by a foreign page that shows the app in a frame. */
  var __embedded__: boolean | undefined;
}

export const useIsInEmbeddedMode = () => {
  const { isEmbedded, embedded } = useShowcaseRouteParams();
  return Boolean(isEmbedded || embedded || globalThis.__embedded__);
};
