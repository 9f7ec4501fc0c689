import type { NativeBridge, NativeEventSource } from './bridgeTypes';
import { nativeModule } from './nativeModule';

const noBridge: NativeBridge = {
  tokenizeCreditCardToStripe: () => Promise.reject(new Error('This build of the app cannot read cards.')),
};
const noEvents: NativeEventSource = { addListener: () => ({ remove: () => {} }) };

export const TolvBridge: NativeBridge = nativeModule ?? noBridge;
export const tolvEvent: NativeEventSource = nativeModule ?? noEvents;
