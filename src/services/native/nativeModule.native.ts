import { requireOptionalNativeModule } from 'expo';
import type { NativeBridge, NativeEventSource } from './bridgeTypes';

/** Missing where the build comes without the app's own native code. */
export const nativeModule = requireOptionalNativeModule<NativeBridge & NativeEventSource>('TolvBridge');
