/** Phones cancel the press that a drag began with. */
export const ignoreClickAfterDrag = () => {};
