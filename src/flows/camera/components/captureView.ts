import type { View } from 'react-native';

/** The address of a JPEG of the live picture in `view`; none while there is no picture. */
export const captureView = async (view: View, quality: number): Promise<string | undefined> => {
  const { captureRef } = await import('react-native-view-shot');
  const path = await captureRef(view, { format: 'jpg', quality, handleGLSurfaceViewOnAndroid: true });
  // iOS answers a bare path.
  return path?.startsWith('/') ? `file://${path}` : path;
};
