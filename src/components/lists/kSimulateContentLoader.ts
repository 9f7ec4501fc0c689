import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';

/** Shows the placeholders of the search lists and never their content. */
export const kSimulateContentLoader = safeMarkDevFlag(false);
