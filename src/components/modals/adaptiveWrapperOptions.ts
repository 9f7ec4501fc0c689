import { adaptiveOptions, type ExtraOptions } from './adaptiveOptions';

/** For a page in a `FlowFrame`: it fills the screen on phones, and lies over the page before on wide layouts. */
export const adaptiveWrapperOptions = (extra?: ExtraOptions) =>
  adaptiveOptions({ headerShown: false }, extra);
