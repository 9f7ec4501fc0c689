import type { View } from 'react-native';

/** Resolves to the URL of a JPEG of the live video in `view`, or to undefined while there is no image. */
export const captureView = async (view: View, quality: number): Promise<string | undefined> => {
  const { captureRef } = await import('react-native-view-shot');
  const path = await captureRef(view, { format: 'jpg', quality, handleGLSurfaceViewOnAndroid: true });
  // iOS returns a path without `file://`.
  return path?.startsWith('/') ? `file://${path}` : path;
};
