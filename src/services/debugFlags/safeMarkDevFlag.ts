/** Marks a switch that a developer turns by hand, so that one search finds them all. Release builds keep its value. */
export const safeMarkDevFlag = (value: boolean): boolean => value;
