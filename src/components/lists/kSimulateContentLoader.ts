import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';

/** True makes the search lists show only their placeholders, never their content. */
export const kSimulateContentLoader = safeMarkDevFlag(false);
