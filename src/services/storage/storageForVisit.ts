// Phones always keep what they are given.
export {};
