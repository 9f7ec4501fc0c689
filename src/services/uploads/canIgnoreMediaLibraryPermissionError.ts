import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { isAndroidM } from '@/services/updates/isAndroidM';

const ignoresAlways = safeMarkDevFlag(false);

/** Builds before 3.61 ask newer Androids for a permission that those no longer give. */
export const canIgnoreMediaLibraryPermissionError = () => isAndroidM() && ignoresAlways;
