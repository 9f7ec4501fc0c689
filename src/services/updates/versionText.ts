import { nativeApplicationVersion } from 'expo-application';
import { appEnvironment, isWeb } from '@/services/environment';
import { buildRevision } from './buildRevision';

/** Names the running build, as "1.0.0 (local-42-f61)". */
export const versionText = (hashLength = 3) => {
  const version = (!isWeb && nativeApplicationVersion) || appEnvironment.version;
  return `${version} (${appEnvironment.env}-${buildRevision.code}-${buildRevision.current.slice(0, hashLength)})`;
};
