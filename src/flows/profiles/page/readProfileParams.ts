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

/** From a web address every parameter comes as a text: where a record or a function belongs, it is ignored. */
export const readProfileParams = (params: ProfileRouteParams): ProfileRouteParams =>
  Object.fromEntries([
    ...texts.filter((name) => typeof params[name] === 'string').map((name) => [name, params[name]]),
    ...others
      .filter((name) => params[name] && typeof params[name] !== 'string')
      .map((name) => [name, params[name]]),
  ]);
