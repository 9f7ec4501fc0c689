/** Empty in the phone app: only browsers need help with their text fields. */
export {};
