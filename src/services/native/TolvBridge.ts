import { requestCardToken } from '@/services/payment/requestCardToken';
import type { NativeBridge, NativeEventSource } from './bridgeTypes';
import { nativeModule } from './nativeModule';

const noBridge: NativeBridge = { tokenizeCreditCardToStripe: requestCardToken };
const noEvents: NativeEventSource = { addListener: () => ({ remove: () => {} }) };

export const TolvBridge: NativeBridge = nativeModule ?? noBridge;
export const tolvEvent: NativeEventSource = nativeModule ?? noEvents;
