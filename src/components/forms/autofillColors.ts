/** On phones the system marks a filled-in field by itself. */
export {};
