import { adaptiveOptions, type ExtraOptions } from './adaptiveOptions';

/** For a page in a `FlowFrame`: it fills the screen on phone layouts, and lies over the page before on wide ones. */
export const adaptiveWrapperOptions = (extra?: ExtraOptions) =>
  adaptiveOptions({ headerShown: false }, extra);
