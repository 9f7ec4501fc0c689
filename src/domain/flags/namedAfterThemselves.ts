/** A table of names, each under itself. */
export const namedAfterThemselves = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Each in Name]: Each };
