/** Each table of wire words is a type as well: any one of its words. */
export type WordOf<Table> = Table[keyof Table];
