/** Does nothing in the phone app, which cancels the press that a drag began with. */
export const ignoreClickAfterDrag = () => {};
