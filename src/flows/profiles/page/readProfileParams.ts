import type { ProfileRouteParams } from '@/components/navigation/routes';

const texts = ['title', 'initialTab', 'mobilePresentation', 'scene'] as const;
const others = [
  'preview',
  'initialNavigateTarget',
  'sourceShow',
  'source',
  'onPageViewed',
  'hideFloatingCanvas',
  'isShowCaseFocused',
] as const;

/** Drops params of the wrong type: in a URL all of them are strings, even where an object or a function belongs. */
export const readProfileParams = (params: ProfileRouteParams): ProfileRouteParams =>
  Object.fromEntries([
    ...texts.filter((name) => typeof params[name] === 'string').map((name) => [name, params[name]]),
    ...others
      .filter((name) => params[name] && typeof params[name] !== 'string')
      .map((name) => [name, params[name]]),
  ]);
