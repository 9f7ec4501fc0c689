import { appEnvironment, isWeb } from '@/services/environment';
import { buildRevision } from './buildRevision';
import { getNativeAppVersion } from './getNativeAppVersion';

/** Names the running build, as "1.0.0 (local-42-f61)". */
export const versionText = (hashLength = 3) => {
  const version = isWeb ? appEnvironment.version : getNativeAppVersion();
  return `${version} (${appEnvironment.env}-${buildRevision.code}-${buildRevision.current.slice(0, hashLength)})`;
};
