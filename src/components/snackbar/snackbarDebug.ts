import { makeDebug } from '@/services/debug';

export const snackbarDebug = makeDebug('snackbar');
