// Nothing to do in the phone app: only browsers can block their storage.
export {};
