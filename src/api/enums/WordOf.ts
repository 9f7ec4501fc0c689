/** The union of the values of a constant object, which makes the object usable as an enum. */
export type WordOf<Table> = Table[keyof Table];
