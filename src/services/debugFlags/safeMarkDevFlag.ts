/** Marks a switch that developers change in the code, so that one search finds them all. Releases use its value too. */
export const safeMarkDevFlag = (value: boolean): boolean => value;
