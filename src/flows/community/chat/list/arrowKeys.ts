/** What makes a list of messages one stop for the keyboard. On phones the system walks through lists by itself. */
export const arrowKeys = {};
