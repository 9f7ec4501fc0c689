import { isWeb } from '@/services/environment';

/**
 * The `zIndex` of a background that is its parent's first child. In browsers it must be negative, or the background
 * covers the fields and drawings after it. On Android a negative one would put it behind the parent's own gradient.
 */
export const backgroundZIndex = isWeb ? -1 : 0;
