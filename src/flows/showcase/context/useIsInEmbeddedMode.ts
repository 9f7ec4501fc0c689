import { useShowcaseRouteParams } from './useShowcaseRouteParams';

declare global {
  /** A global flag of the web page: true if another site embeds the app. */
  var __embedded__: boolean | undefined;
}

export const useIsInEmbeddedMode = () => {
  const { isEmbedded, embedded } = useShowcaseRouteParams();
  return Boolean(isEmbedded || embedded || globalThis.__embedded__);
};
