import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { getNativeAppVersion } from '@/services/updates/getNativeAppVersion';
import { isAndroidM } from '@/services/updates/isAndroidM';
import { compareVersion, parseVersionPlain } from '@/services/updates/versions';

const ignoresAlways = safeMarkDevFlag(false);

/** Builds before 3.61 request a permission that Android 13 and later no longer grant. */
export const canIgnoreMediaLibraryPermissionError = () => {
  if (!isAndroidM()) return false;
  const [installed, mended] = [getNativeAppVersion(), '3.61'].map(parseVersionPlain);
  return ignoresAlways || Boolean(installed && mended && compareVersion(installed, mended) < 0);
};
