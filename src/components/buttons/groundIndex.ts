import { isWeb } from '@/services/environment';

/**
 * The `zIndex` of a ground that is its parent's first child. Browsers draw it over the fields and drawings that follow it
 * unless it is below 0; on Android it would then lie behind its parent's gradient, which is a child as well.
 */
export const groundIndex = isWeb ? -1 : 0;
