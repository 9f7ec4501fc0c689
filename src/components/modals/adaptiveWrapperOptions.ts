import { adaptiveOptions, type ExtraOptions } from './adaptiveOptions';

/** For a page that fills the screen on phones, and stands in a `ModalWrapper` or an `Aside` on wide layouts. */
export const adaptiveWrapperOptions = (extra?: ExtraOptions) =>
  adaptiveOptions({ headerShown: false }, extra);
