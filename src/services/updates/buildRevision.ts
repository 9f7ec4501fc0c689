/** The source from which this bundle was made, as the build names it. */
export const buildRevision = {
  current: process.env.EXPO_PUBLIC_REVISION || '0'.repeat(40),
  /** Grows with every build. */
  code: Number(process.env.EXPO_PUBLIC_BUILD_CODE || 0),
};
