// Nothing to do on phones: only browsers can block their storage.
export {};
