import { appEnvironment } from '@/services/environment';

/** The source from which this bundle was made, as the build names it. */
export const buildRevision = {
  current: appEnvironment.revision,
  /** Grows with every build. */
  code: appEnvironment.buildCode,
};
