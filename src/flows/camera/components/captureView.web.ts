import type * as Native from './captureView';
import { stillOf } from './stillOf';

export const captureView: typeof Native.captureView = async (view, quality) =>
  (await stillOf(view as unknown as HTMLElement, quality))?.uri;
