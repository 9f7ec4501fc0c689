import type { NativeBridge, NativeEventSource } from './bridgeTypes';

/** A browser has no native side. */
export const nativeModule: (NativeBridge & NativeEventSource) | null = null;
