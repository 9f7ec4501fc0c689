import { appEnvironment } from '@/services/environment';

/** The section that the browser's address asks for: "" for the list of them, undefined for the app itself. */
export const kitSection =
  appEnvironment.isProd || typeof location === 'undefined'
    ? undefined
    : /^\/kit(?:\/(.*))?$/.exec(location.pathname)?.map((part) => part ?? '')[1];
