import { appEnvironment } from '@/services/environment';

/** The revision of the source code from which this bundle was built. */
export const buildRevision = {
  current: appEnvironment.revision,
  /** The number of commits, unless the build sets another number. */
  code: appEnvironment.buildCode,
};
