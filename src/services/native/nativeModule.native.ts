import { requireOptionalNativeModule } from 'expo';
import type { NativeBridge, NativeEventSource } from './bridgeTypes';

/** Null in a build without the app's own native code. */
export const nativeModule = requireOptionalNativeModule<NativeBridge & NativeEventSource>('TolvBridge');
