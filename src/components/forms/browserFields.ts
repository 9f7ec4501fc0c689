/** Phones need no help with their text fields. */
export {};
