/** Returns an object that maps each name to itself. */
export const namedAfterThemselves = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Each in Name]: Each };
